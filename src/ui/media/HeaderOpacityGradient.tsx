/*
 * Lays a black band over the top of a screen and fades it in as the content scrolls from 0 to
 * paddingTop. It lets touches through to what it covers.
 */
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import Animated, {type SharedValue} from 'react-native-reanimated';

import {verticalScale} from '#/core/scaling/scaling';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

import {useScrollFade} from './useScrollFade';

type Props = {
  scrollY: SharedValue<number>;
  /** The offset at which the band is fully there. */
  paddingTop: number;
  addStyles?: StyleProp<ViewStyle>;
};

const COLORS = ['#000000', 'transparent'];
/**
 * Solid black down to 0.3 of the height, then clearing: at a scale of 1, about the first 35 of
 * 116.
 */
const LOCATIONS = [0.3, 1];
const getHeight = () => verticalScale(116);

/** A black band that clears downwards. */
export function HeaderOpacityGradient({scrollY, paddingTop, addStyles}: Props) {
  const height = useStyles(getHeight);
  const fade = useScrollFade(scrollY, paddingTop, 0, 1);
  return (
    <Animated.View style={[styles.layer, fade]}>
      <GradientView colors={COLORS} locations={LOCATIONS} style={[{height}, addStyles]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 100, pointerEvents: 'none'},
});
