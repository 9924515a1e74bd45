import {type ColorValue, StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {horizontalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {easeInOutQuad} from '#/ui/motion/easings';
import {durations} from '#/ui/motion/motion';
import {useStyles} from '#/ui/styles/useStyles';

import {LoadingAnimation} from './LoadingAnimation';
import {PlayerLoaderHint} from './PlayerLoaderHint';

type Props = {
  bgColor?: ColorValue;
  /** Tells that it takes longer than usual. */
  hint?: boolean;
  fadeIn?: boolean;
};

/** Covers its parent while a video loads. Touches go through it. */
export function PlayerLoader({bgColor, hint = false, fadeIn = false}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <Animated.View
      testID="player_loader"
      style={[styles.cover, {backgroundColor: bgColor ?? theme.bgPrimary}, fadeIn && appearing]}
    >
      <View style={styles.column}>
        <LoadingAnimation />
        {hint && <PlayerLoaderHint />}
      </View>
    </Animated.View>
  );
}

const appearing = {
  animationName: {from: {opacity: 0}, to: {opacity: 1}},
  animationDuration: durations.slow,
  animationTimingFunction: easeInOutQuad,
} as const;

const createStyles = () =>
  StyleSheet.create({
    cover: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      pointerEvents: 'none',
    },
    column: {width: horizontalScale(336), alignItems: 'center'},
  });
