import {type StyleProp, View, type ViewStyle} from 'react-native';

import {getGradientBackgroundStyle} from '../effects/gradientBackgroundStyle';

type Props = {
  /** Its red, green and blue. */
  color: string;
  /** Opacities from the middle to the rim, each with its place between them. */
  stops: readonly (readonly [opacity: number, place: number])[];
  style?: StyleProp<ViewStyle>;
};

/** An ellipse of light that fills its box. */
export function SoftLight({color, stops, style}: Props) {
  const list = stops.map(([opacity, place]) => `rgba(${color}, ${opacity}) ${place * 100}%`);
  const image = `radial-gradient(ellipse closest-side at 50% 50%, ${list.join(', ')})`;
  return <View style={[{pointerEvents: 'none'}, style, getGradientBackgroundStyle(image)]} />;
}
