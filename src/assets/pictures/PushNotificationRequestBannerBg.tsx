/*
 * Fills a banner with a diagonal gradient and lays an elliptical light over its left part. The 343
 * by 64 grid is stretched on each axis separately, so the ground reaches every edge and the light
 * widens with the box.
 */
import {useId} from 'react';
import {StyleSheet} from 'react-native';
import {Defs, Ellipse, LinearGradient, RadialGradient, Rect, Stop, Svg} from 'react-native-svg';

/** The ground of a wide banner, with a light where its picture stands. Fills its box. */
export function PushNotificationRequestBannerBg() {
  // Starts both gradient ids, so that two banners on one page don't take each other's gradients.
  const id = useId();
  return (
    <Svg
      style={StyleSheet.absoluteFill}
      width="100%"
      height="100%"
      viewBox="0 0 343 64"
      preserveAspectRatio="none"
    >
      <Defs>
        <LinearGradient id={`${id}ground`} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#2B1F8F" />
          <Stop offset="1" stopColor="#4500C8" />
        </LinearGradient>
        <RadialGradient id={`${id}light`}>
          <Stop offset="0" stopColor="#8F8BFF" stopOpacity={0.6} />
          <Stop offset="1" stopColor="#8F8BFF" stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Rect width={343} height={64} fill={`url(#${id}ground)`} />
      <Ellipse cx={66} cy={32} rx={70} ry={44} fill={`url(#${id}light)`} />
    </Svg>
  );
}
