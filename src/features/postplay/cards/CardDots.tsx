import {StyleSheet, View} from 'react-native';

import {horizontalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useStyles} from '#/ui/styles/useStyles';

export function CardDots({ids, activeIndex}: {ids: readonly string[]; activeIndex: number}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.dots} aria-hidden>
      {ids.map((id, index) => (
        <View key={id} style={[styles.dot, index === activeIndex && styles.active]} />
      ))}
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    dots: {
      height: horizontalScale(20),
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(7),
      paddingHorizontal: horizontalScale(10),
      borderRadius: horizontalScale(10),
      backgroundColor: 'rgba(255, 255, 255, 0.12)',
    },
    dot: {
      width: horizontalScale(6),
      height: horizontalScale(6),
      borderRadius: horizontalScale(3),
      backgroundColor: theme.iconOverlayTertiary,
    },
    active: {width: horizontalScale(18), backgroundColor: theme.bgWhite},
  });
