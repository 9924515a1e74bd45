/*
 * Draws the header's light as one SVG: a vertical base gradient with two round glows over it, each
 * filling the whole area. The drawing is stretched to its box without keeping proportions, so the
 * glows widen with the screen.
 */
import {useId} from 'react';
import {Defs, LinearGradient, RadialGradient, Rect, Stop, Svg} from 'react-native-svg';

/** Light in the app's colours that falls from the top edge into the dark. */
export function HeaderPicture() {
  // Keeps the gradient ids apart when several headers are mounted, as on the web an id counts for
  // the whole document.
  const id = useId();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 375 150" preserveAspectRatio="none">
      <Defs>
        <LinearGradient id={`${id}base`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#1C1559" stopOpacity={0.85} />
          <Stop offset="0.55" stopColor="#120D38" stopOpacity={0.45} />
          <Stop offset="1" stopColor="#040405" stopOpacity={0} />
        </LinearGradient>
        <RadialGradient id={`${id}left`} cx="0.15" cy="0" r="0.6">
          <Stop offset="0" stopColor="#4500FF" stopOpacity={0.5} />
          <Stop offset="1" stopColor="#4500FF" stopOpacity={0} />
        </RadialGradient>
        <RadialGradient id={`${id}right`} cx="0.95" cy="0" r="0.5">
          <Stop offset="0" stopColor="#E23588" stopOpacity={0.22} />
          <Stop offset="1" stopColor="#E23588" stopOpacity={0} />
        </RadialGradient>
      </Defs>
      {['base', 'left', 'right'].map(layer => (
        <Rect key={layer} width={375} height={150} fill={`url(#${id}${layer})`} />
      ))}
    </Svg>
  );
}
