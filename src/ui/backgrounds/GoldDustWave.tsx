/*
 * Draws the sparkles of one wave as a single SVG and animates only the view around it, so the
 * circles themselves stay still inside. `createRise` turns the wave's `rise` and `offset` into a
 * looping animation. At rest a fixed opacity takes its place.
 */
import {useId} from 'react';
import Animated from 'react-native-reanimated';
import {Circle, Defs, RadialGradient, Stop, Svg} from 'react-native-svg';

import {type DustWave, GOLD_DUST_LIFE_MS} from './goldDustWaves';

type Props = {wave: DustWave; isMoving: boolean};

/** One wave: it fades in and out while it rises, then waits unseen for its next turn. */
export function GoldDustWave({wave, isMoving}: Props) {
  const {halfWidth, halfHeight, halo, particles} = wave;
  // Gradient ids carry this prefix so that the waves, mounted side by side, don't share or
  // overwrite each other's definitions.
  const id = useId();
  const width = 2 * halfWidth;
  const height = 2 * halfHeight;
  // Shifting the box by half its size puts its centre on the parent's origin. Sparkle positions
  // count from that centre, hence the `halfWidth` and `halfHeight` added to them below.
  const box = {position: 'absolute', left: -halfWidth, top: -halfHeight, width, height} as const;
  return (
    <Animated.View style={[box, isMoving ? createRise(wave) : {opacity: wave.offset < 0.5 ? 0.6 : 0}]}>
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} preserveAspectRatio="none">
        <Defs>
          <RadialGradient id={`${id}core`}>
            <Stop offset="0" stopColor="#FFFFFF" />
            <Stop offset="0.45" stopColor="#FFE7A0" />
            <Stop offset="1" stopColor="#FFC94A" stopOpacity={0} />
          </RadialGradient>
          <RadialGradient id={`${id}halo`}>
            <Stop offset="0" stopColor="#FFD159" stopOpacity={0.875} />
            <Stop offset="1" stopColor="#FFD159" stopOpacity={0} />
          </RadialGradient>
        </Defs>
        {particles.map(({id: sparkle, cx, cy, r, haloOpacity}) => [
          <Circle
            key={`${sparkle}halo`}
            cx={halfWidth + cx}
            cy={halfHeight + cy}
            r={r + halo}
            fill={`url(#${id}halo)`}
            opacity={haloOpacity}
          />,
          <Circle key={sparkle} cx={halfWidth + cx} cy={halfHeight + cy} r={r} fill={`url(#${id}core)`} />,
        ])}
      </Svg>
    </Animated.View>
  );
}

/**
 * The view moves from `rise` below its place to `rise` above it in the first half of the cycle and
 * stays hidden in the second, so the jump back is unseen. A negative delay starts the loop
 * partway: offset 0.25 gives -1200 ms, the moment of full opacity.
 */
const createRise = ({rise, offset}: DustWave) => ({
  animationName: {
    '0%': {opacity: 0, transform: [{translateY: rise}]},
    '25%': {opacity: 1, transform: [{translateY: 0}]},
    '50%': {opacity: 0, transform: [{translateY: -rise}]},
    '100%': {opacity: 0, transform: [{translateY: -rise}]},
  },
  animationDuration: GOLD_DUST_LIFE_MS,
  animationDelay: -offset * GOLD_DUST_LIFE_MS,
  animationTimingFunction: 'linear' as const,
  animationIterationCount: 'infinite' as const,
});
