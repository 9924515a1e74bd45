import {Circle, Defs, Ellipse, LinearGradient, Path, RadialGradient, Stop, Svg} from 'react-native-svg';

/** A ghost that is as surprised as the viewer. */
export const GhostPicture = ({size}: {size: number}) => (
  <Svg width={size} height={size} viewBox="0 0 120 120" fill="none">
    <Defs>
      <RadialGradient id="ghostGlow" cx={0.5} cy={0.5} r={0.5}>
        <Stop stopColor="#8F7BFF" stopOpacity={0.6} />
        <Stop offset={1} stopColor="#8F7BFF" stopOpacity={0} />
      </RadialGradient>
      <LinearGradient id="ghostBody" x1={36} y1={18} x2={84} y2={104} gradientUnits="userSpaceOnUse">
        <Stop stopColor="#FFFFFF" />
        <Stop offset={0.55} stopColor="#DCD6FF" />
        <Stop offset={1} stopColor="#8C7BFF" />
      </LinearGradient>
    </Defs>
    <Circle cx={60} cy={60} r={60} fill="url(#ghostGlow)" />
    <Ellipse cx={60} cy={110} rx={24} ry={4} fill="#000000" fillOpacity={0.3} />
    <Path
      d="M28 52a32 32 0 0 1 64 0v43c0 5-6 7-9.5 3.5l-3-3a5 5 0 0 0-7 0l-4 4a5 5 0 0 1-7 0l-3-3-3 3a5 5 0 0 1-7 0l-4-4a5 5 0 0 0-7 0l-3 3C34 102 28 100 28 95z"
      fill="url(#ghostBody)"
    />
    <Ellipse cx={48.5} cy={51} rx={4.5} ry={6} fill="#1B1455" />
    <Ellipse cx={71.5} cy={51} rx={4.5} ry={6} fill="#1B1455" />
    <Circle cx={50} cy={48.5} r={1.6} fill="#FFFFFF" />
    <Circle cx={73} cy={48.5} r={1.6} fill="#FFFFFF" />
    <Ellipse cx={60} cy={67} rx={4} ry={5} fill="#1B1455" />
    <Ellipse cx={39.5} cy={60} rx={4.5} ry={2.8} fill="#FF7DBB" fillOpacity={0.6} />
    <Ellipse cx={80.5} cy={60} rx={4.5} ry={2.8} fill="#FF7DBB" fillOpacity={0.6} />
  </Svg>
);
