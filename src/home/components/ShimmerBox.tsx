import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {ShimmeringAnimation} from '#/ui/effects/ShimmeringAnimation';

const COLORS = ['transparent', 'rgba(255, 255, 255, 0.2)', 'transparent'];
const LEFT = {x: 0, y: 0};
const RIGHT = {x: 1, y: 0};
/** What hasn't come by then is not about to. */
const A_WHILE = {animationIterationCount: 20};

/** Stands in for a picture or a text that is on its way. */
export const ShimmerBox = ({style}: {style?: StyleProp<ViewStyle>}) => (
  <View style={[styles.box, style]}>
    <ShimmeringAnimation
      duration={1500}
      opacity={1}
      gradientColors={COLORS}
      start={LEFT}
      end={RIGHT}
      shimmerStyle={A_WHILE}
    />
  </View>
);

const styles = StyleSheet.create({box: {borderRadius: 8, backgroundColor: '#2A2A2A', overflow: 'hidden'}});
