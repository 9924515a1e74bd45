import {StyleSheet, View} from 'react-native';

import {verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {count: number; current: number; isActive: boolean; onPress: (page: number) => void};

const SIZE = 8;

/** Over the lower end of the cards. Where there is room to hit them, they are buttons. */
export function PageDots({count, current, isActive, onPress}: Props) {
  const {isLargeScreen} = useDimensions();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      {Array.from({length: count}, (_, page) => {
        const color = page === current ? theme.bgWhite : theme.textWhite40;
        const dot = <View style={[fixed.dot, {backgroundColor: color}]} />;
        if (!isLargeScreen) return <View key={page}>{dot}</View>;
        return (
          <PressableScale
            key={page}
            testID={isActive ? `profile_vibe_dot_${page + 1}` : undefined}
            accessibilityLabel={`profile_vibe_dot_${page + 1}`}
            accessibilityState={{selected: page === current}}
            focusEnabled={isActive}
            hitSlop={10}
            focusRingRadius={SIZE / 2}
            onPress={() => onPress(page)}
          >
            {dot}
          </PressableScale>
        );
      })}
    </View>
  );
}

const fixed = StyleSheet.create({dot: {width: SIZE, height: SIZE, borderRadius: SIZE / 2}});

const createStyles = () =>
  StyleSheet.create({
    row: {
      position: 'absolute',
      right: 0,
      bottom: verticalScale(22),
      left: 0,
      flexDirection: 'row',
      justifyContent: 'center',
      gap: SIZE,
      pointerEvents: 'box-none',
    },
  });
