import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import {DESIGN_HEIGHT, DESIGN_WIDTH} from '#/core/scaling/layoutConstants';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {SoftLight} from '#/ui/screens/SoftLight';

/** The lights go round once while the viewer waits for their series. */
export const PERSONALIZING_MIN_MS = 2_000;

/** An ellipse of light, in points of the design frame. `blur` is the width of its soft edge. */
type Glow = {
  cx: number;
  cy: number;
  rx: number;
  ry: number;
  blur: number;
  color: string;
  opacity: number;
  /** Half-axes of its orbit. */
  orbit?: {x: number; y: number; pulse: number};
};

const VIOLET = '195, 0, 255';
const BLUE = '16, 8, 255';

const GLOWS = {
  still: [
    {cx: 237.5, cy: 356, rx: 135.5, ry: 104, blur: 72, color: VIOLET, opacity: 0.6},
    {cx: 121.5, cy: 336.5, rx: 110.5, ry: 88.5, blur: 44, color: BLUE, opacity: 0.5},
    {cx: 183, cy: 840.5, rx: 222, ry: 130.5, blur: 52, color: BLUE, opacity: 0.8},
  ],
  moving: [
    {
      cx: 170,
      cy: 300,
      rx: 170,
      ry: 170,
      blur: 65,
      color: VIOLET,
      opacity: 0.47,
      orbit: {x: 70, y: 55, pulse: 0.087},
    },
    {
      cx: 220,
      cy: 570,
      rx: 180,
      ry: 165,
      blur: 70,
      color: BLUE,
      opacity: 0.535,
      orbit: {x: -70, y: -45, pulse: 0.085},
    },
  ],
} satisfies Record<string, Glow[]>;

/** A soft coloured light behind what the viewer is asked. */
export function GlowBackground({look}: {look: keyof typeof GLOWS}) {
  const phase = useSharedValue(0);
  const isMoving = useLoopsRun() && look === 'moving';
  useEffect(() => {
    if (!isMoving) return undefined;
    phase.set(withRepeat(withTiming(1, {duration: PERSONALIZING_MIN_MS, easing: Easing.linear}), -1));
    return () => cancelAnimation(phase);
  }, [isMoving, phase]);
  return (
    <View style={styles.layer}>
      {GLOWS[look].map((glow: Glow) => (
        <Light key={glow.cy} glow={glow} phase={phase} />
      ))}
    </View>
  );
}

function Light({glow, phase}: {glow: Glow; phase: SharedValue<number>}) {
  const {width: windowWidth, height: windowHeight} = useDimensions();
  const across = windowWidth / DESIGN_WIDTH;
  const down = windowHeight / DESIGN_HEIGHT;
  const {cx, cy, rx, ry, blur, color, opacity, orbit} = glow;
  const width = 2 * (rx + 2 * blur) * across;
  const height = 2 * (ry + 2 * blur) * down;
  const moving = useAnimatedStyle(() => {
    if (!orbit) return {opacity};
    const angle = 2 * Math.PI * phase.value;
    return {
      opacity: opacity + orbit.pulse * Math.sin(angle),
      transform: [
        {translateX: orbit.x * Math.sin(angle) * across},
        {translateY: orbit.y * Math.cos(angle) * down},
      ],
    };
  });
  const box = {left: cx * across - width / 2, top: cy * down - height / 2, width, height};
  return (
    <Animated.View style={[styles.light, box, moving]}>
      <SoftLight color={color} stops={getStops((rx + ry) / 2, blur)} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

function getStops(radius: number, blur: number) {
  const rim = radius + 2 * blur;
  const peak = 1 - Math.exp(-(radius ** 2) / (2 * blur ** 2));
  return [
    [peak, 0],
    [Math.min(peak, 0.84), Math.max(0, radius - blur) / rim],
    [0.5, radius / rim],
    [0.16, (radius + blur) / rim],
    [0, 1],
  ] as const;
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none'},
  light: {position: 'absolute'},
});
