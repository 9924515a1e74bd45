import {Defs, LinearGradient, Path, RadialGradient, Stop, Svg} from 'react-native-svg';

/** The app's mark. The page draws the same one before the app runs: public/index.html. */
export const SplashLogo = () => (
  <Svg width={88} height={88} viewBox="0 0 88 88" fill="none">
    <Defs>
      <LinearGradient id="splashBody" x1={10} y1={8} x2={70} y2={80} gradientUnits="userSpaceOnUse">
        <Stop stopColor="#9C8BFF" />
        <Stop offset={0.45} stopColor="#5B2BFF" />
        <Stop offset={1} stopColor="#3200B5" />
      </LinearGradient>
      <RadialGradient id="splashGlow" cx={74} cy={76} r={58} gradientUnits="userSpaceOnUse">
        <Stop stopColor="#FF4FA3" />
        <Stop offset={1} stopColor="#E23588" stopOpacity={0} />
      </RadialGradient>
      <LinearGradient id="splashEdge" x1={20} y1={7} x2={50} y2={80} gradientUnits="userSpaceOnUse">
        <Stop stopColor="#FFFFFF" stopOpacity={0.75} />
        <Stop offset={0.5} stopColor="#FFFFFF" stopOpacity={0.08} />
        <Stop offset={1} stopColor="#FFFFFF" stopOpacity={0.28} />
      </LinearGradient>
      <LinearGradient id="splashSign" x1={30} y1={22} x2={56} y2={64} gradientUnits="userSpaceOnUse">
        <Stop stopColor="#FFFFFF" />
        <Stop offset={1} stopColor="#D9D2FF" />
      </LinearGradient>
    </Defs>
    <Path d={BODY} fill="url(#splashBody)" />
    <Path d={BODY} fill="url(#splashGlow)" />
    <Path d={EDGE} stroke="url(#splashEdge)" strokeWidth={1.5} />
    <Path d={STEM} stroke="url(#splashSign)" strokeWidth={9} strokeLinecap="round" />
    <Path d={PLAY} fill="url(#splashSign)" stroke="url(#splashSign)" strokeWidth={5} strokeLinejoin="round" />
  </Svg>
);

const BODY = 'M18.6 7h25.9a36.5 36.5 0 0 1 0 73H18.6A14.6 14.6 0 0 1 4 65.4V21.6A14.6 14.6 0 0 1 18.6 7z';
const EDGE =
  'M19.1 7.75h25.1a35.75 35.75 0 0 1 0 71.5H19.1A14.35 14.35 0 0 1 4.75 64.9V22.1A14.35 14.35 0 0 1 19.1 7.75z';
const STEM = 'M24.5 23v32.5a8 8 0 0 0 8 8H55';
const PLAY = 'M39.5 26.2v21.6l19-10.8z';
