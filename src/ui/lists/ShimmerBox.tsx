import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {ShimmeringAnimation} from '#/ui/effects/ShimmeringAnimation';
import {PLACEHOLDER_SWEEPS} from '#/ui/motion/motion';

const COLORS = ['transparent', 'rgba(255, 255, 255, 0.2)', 'transparent'];
const LEFT = {x: 0, y: 0};
const RIGHT = {x: 1, y: 0};
const SWEEPS = {animationIterationCount: PLACEHOLDER_SWEEPS};

/** Stands in for a picture or a text that is on its way. */
export const ShimmerBox = ({style}: {style?: StyleProp<ViewStyle>}) => (
  <View style={[styles.box, style]}>
    <ShimmeringAnimation
      duration={1500}
      opacity={1}
      gradientColors={COLORS}
      start={LEFT}
      end={RIGHT}
      shimmerStyle={SWEEPS}
    />
  </View>
);

const styles = StyleSheet.create({box: {borderRadius: 8, backgroundColor: '#2A2A2A', overflow: 'hidden'}});
