import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';

import {theme} from '#/core/theme/theme';

import {forYouDimOpacity} from '../forYou/forYouMotion';

/** Darkens the clip while the switch glows. */
export function ForYouDimLayer() {
  const animatedStyle = useAnimatedStyle(() => ({opacity: forYouDimOpacity.value}));
  return <Animated.View style={[styles.dim, animatedStyle]} />;
}

const styles = StyleSheet.create({
  dim: {...StyleSheet.absoluteFill, backgroundColor: theme.bgPlayerPrimary, pointerEvents: 'none'},
});
