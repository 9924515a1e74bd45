/*
 * Slides a translucent gradient across its parent with a keyframe animation, and renders nothing
 * while useLoopsRun returns false. The outer container fills the parent, clips the band and lets
 * touches through. Gradient props that aren't named here go on to GradientView, where they can
 * replace the default start and end, but not the colours, the locations or the style.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {type CSSStyle} from 'react-native-reanimated';

import {easeIn, easeOut} from '#/ui/motion/easings';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';

import {GradientView} from './GradientView';
import {type GradientProps} from './linearGradient';

type Props = Partial<Omit<GradientProps, 'colors' | 'locations'>> & {
  /** Of one pass, in milliseconds. */
  duration?: number;
  /** Before each pass. */
  delay?: number;
  /**
   * When false there is one pass, and the fill mode then keeps the band where it ended, at
   * translateDistance.
   */
  loop?: boolean;
  /** On each side of the middle, in points. */
  translateDistance?: number;
  /**
   * Of the whole band, on top of the alpha in its colours: by default the brightest point gets 0.2
   * * 0.4 = 0.08.
   */
  opacity?: number;
  gradientColors?: readonly string[];
  gradientLocations?: readonly number[];
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes last in the list of styles, so it can override the opacity and the animation.
   */
  shimmerStyle?: StyleProp<CSSStyle<ViewStyle>>;
  gradientStyle?: StyleProp<ViewStyle>;
};

/**
 * Also used for a duration of 0, which without a delay would make createPass divide by zero.
 */
const DEFAULT_DURATION = 3500;
const DEFAULT_COLORS = ['transparent', 'rgba(255,255,255,0.4)', 'transparent'];

/** A band of light that slides over whatever it is laid on. */
export function ShimmeringAnimation({
  duration,
  delay = 0,
  loop = true,
  translateDistance = 450,
  opacity = 0.2,
  gradientColors = DEFAULT_COLORS,
  gradientLocations,
  containerStyle,
  shimmerStyle,
  gradientStyle,
  ...gradientProps
}: Props) {
  const isMoving = useLoopsRun();
  if (!isMoving) return null;
  return (
    <View style={[styles.container, containerStyle]}>
      <Animated.View
        style={[
          styles.fill,
          {opacity},
          createPass(duration || DEFAULT_DURATION, delay, loop, translateDistance),
          shimmerStyle,
        ]}
      >
        <GradientView
          start={{x: 0, y: 0.1}}
          end={{x: 1, y: 0}}
          {...gradientProps}
          colors={gradientColors}
          locations={gradientLocations}
          style={[styles.fill, gradientStyle]}
        />
      </Animated.View>
    </View>
  );
}

/** The wait is a part of the loop, so that it comes before each pass. */
function createPass(duration: number, delay: number, loop: boolean, distance: number) {
  // With a delay of 500 and a duration of 3500 the total is 4000: the band waits until 12.5%,
  // crosses the middle at 2250 / 4000 = 56.25% and arrives at 100%.
  const total = delay + duration;
  const percent = (time: number) => `${(time / total) * 100}%`;
  const at = (offset: number) => ({transform: [{translateX: offset}]});
  // Keeps the band at its starting place during the wait. Without a delay nothing is spread here,
  // as percent(0) already names the '0%' frame.
  const waiting = delay > 0 && {'0%': at(-distance)};
  return {
    animationName: {
      ...waiting,
      [percent(delay)]: {...at(-distance), animationTimingFunction: easeIn},
      [percent(delay + duration / 2)]: {...at(0), animationTimingFunction: easeOut},
      '100%': at(distance),
    },
    animationDuration: total,
    animationIterationCount: loop ? ('infinite' as const) : 1,
    animationFillMode: 'both' as const,
  };
}

const styles = StyleSheet.create({
  container: {...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none'},
  fill: {...StyleSheet.absoluteFill},
});
