import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {easeInOutQuad} from '#/ui/motion/easings';
import {useStyles} from '#/ui/styles/useStyles';

const BARS = [0, 1, 2, 3];
const BEAT_MS = 1_100;

/** Bars that rise one after the other, as a sound does. */
export function LoadingAnimation() {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.box}>
      {BARS.map(index => (
        <Animated.View
          key={index}
          style={[styles.bar, {backgroundColor: theme.iconOnColor}, beat, {animationDelay: index * 130}]}
        />
      ))}
    </View>
  );
}

const beat = {
  animationName: {
    '0%': {transform: [{scaleY: 0.3}], opacity: 0.45},
    '35%': {transform: [{scaleY: 1}], opacity: 1},
    '70%': {transform: [{scaleY: 0.3}], opacity: 0.45},
    '100%': {transform: [{scaleY: 0.3}], opacity: 0.45},
  },
  animationDuration: BEAT_MS,
  animationIterationCount: 'infinite',
  animationTimingFunction: easeInOutQuad,
  animationFillMode: 'both',
} as const;

const createStyles = () =>
  StyleSheet.create({
    box: {
      width: horizontalScale(156),
      height: verticalScale(156),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: horizontalScale(6),
    },
    bar: {width: horizontalScale(6), height: verticalScale(40), borderRadius: 99},
  });
