import {useId} from 'react';
import {Circle, Defs, LinearGradient, Path, RadialGradient, Rect, Stop, Svg} from 'react-native-svg';

/** A bin in the app's light, for the sheet that asks before something is deleted. */
export function DeletePicture({width, height}: {width: number; height: number}) {
  const id = useId();
  return (
    <Svg width={width} height={height} viewBox="0 0 327 220">
      <Defs>
        <RadialGradient id={`${id}light`} cx="0.5" cy="0.5" r="0.5">
          <Stop offset="0" stopColor="#4E45FF" stopOpacity={0.55} />
          <Stop offset="1" stopColor="#4E45FF" stopOpacity={0} />
        </RadialGradient>
        <LinearGradient id={`${id}bin`} x1="0" y1="0" x2="0.6" y2="1">
          <Stop offset="0" stopColor="#B0B9FF" />
          <Stop offset="1" stopColor="#4E45FF" />
        </LinearGradient>
        <LinearGradient id={`${id}lid`} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#F2F2F7" />
          <Stop offset="1" stopColor="#8F8BFF" />
        </LinearGradient>
      </Defs>
      <Circle cx={163.5} cy={110} r={108} fill={`url(#${id}light)`} />
      <Path d="M119 84h89l-7 85a14 14 0 0 1-14 13h-47a14 14 0 0 1-14-13z" fill={`url(#${id}bin)`} />
      <Path
        d="m143 103 3 59M163.5 103v59M184 103l-3 59"
        stroke="#1B1455"
        strokeOpacity={0.55}
        strokeWidth={7}
        strokeLinecap="round"
      />
      <Rect
        x={109}
        y={62}
        width={109}
        height={16}
        rx={8}
        fill={`url(#${id}lid)`}
        transform="rotate(-8 163 70)"
      />
      <Path
        d="m146 60 1-6a7 7 0 0 1 6-6l17-2.4a7 7 0 0 1 8 5l1.5 5"
        stroke={`url(#${id}lid)`}
        strokeWidth={7}
        strokeLinecap="round"
        fill="none"
      />
    </Svg>
  );
}
