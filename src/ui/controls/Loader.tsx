/*
 * Lays a tinted layer with a spinner over its parent. It has no visibility switch: the caller
 * mounts it to show it and unmounts it to start the fade-out.
 */
import {ActivityIndicator, type ColorValue, StyleSheet} from 'react-native';
import Animated, {FadeOut} from 'react-native-reanimated';

import {useColorTheme} from '#/core/theme/useColorTheme';
import {durations} from '#/ui/motion/motion';

/** Covers its parent while an operation runs. Touches go through it. */
export function Loader({bgColor}: {bgColor?: ColorValue}) {
  const {theme} = useColorTheme();
  return (
    <Animated.View
      exiting={FadeOut.duration(durations.standard)}
      style={[styles.cover, {backgroundColor: bgColor ?? theme.bgOverlayPrimary}]}
    >
      <ActivityIndicator size="large" color={theme.iconPrimary} />
    </Animated.View>
  );
}

/**
 * The absolute fill takes no room in the layout, and `zIndex` lifts it over siblings that come
 * later.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
