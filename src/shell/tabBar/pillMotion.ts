import {
  type AnimationObject,
  cancelAnimation,
  defineAnimation,
  Easing,
  ReduceMotion,
  type SharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import {springs} from '#/ui/motion/springs';

import {
  getSpringSettleMs,
  getSpringState,
  type SpringSegment,
  TAB_PLATE_SLIDE_SPRING as SLIDE_SPRING,
} from './spring';

/*
 * What happens to the pill's plate: it slides to the tab that is chosen, lights it on arrival and lets a glint
 * pass; under a finger it swells and lifts. All of this runs on the UI thread.
 */

export type PillMotion = {
  /** The system asks for less motion: the plate jumps. */
  isReduced: boolean;
  /** The plate only slides. */
  isPlain: boolean;
  /** Counted in tabs, like all places here. */
  slide: SharedValue<SpringSegment>;
  slideClock: SharedValue<number>;
  selectedIndex: SharedValue<number>;
  /** These are -1 while there is no such tab. */
  arrivingIndex: SharedValue<number>;
  litIndex: SharedValue<number>;
  fingerIndex: SharedValue<number>;
  pressedIndex: SharedValue<number>;
  liftedIndex: SharedValue<number>;
  /** How far the tab under the plate is magnified, 0 to 1. */
  lens: SharedValue<number>;
  plateLift: SharedValue<number>;
  glintProgress: SharedValue<number>;
  glintOpacity: SharedValue<number>;
  glintDirection: SharedValue<number>;
  liftTimer: SharedValue<number>;
  lensTimer: SharedValue<number>;
};

const NONE = -1;
const PRESS_PHASE_MS = 180;
const LENS_DROP_DELAY_MS = 120;
const ARRIVAL_DISTANCE = 0.3;
const SLIDE_MAX_FRAME_MS = 34;
const HOLD_PLATE_SCALE = 1.06;
const GLINT_TRAVEL_MS = 560;
const GLINT_FADE_IN_MS = 90;
const GLINT_FADE_OUT_MS = 260;
const GLINT_EASING = Easing.bezier(0.3, 0, 0.3, 1);
const GLINT_PEAK = 1;
const {press: FIRM, move: SOFT} = springs;

// A worklet only sees the worklets above it.

/** A value that counts up after the delay, as a timer of the UI thread. Starting it again replaces it. */
function startTimer(timer: SharedValue<number>, delay: number, run: () => void) {
  'worklet';
  timer.value = withDelay(
    delay,
    withTiming(timer.value + 1, {duration: 0, reduceMotion: ReduceMotion.Never}, finished => {
      'worklet';
      if (finished) run();
    }),
    ReduceMotion.Never,
  );
}

type SlideClock = {current: number; lastFrame: number};

/** Counts milliseconds up to the target. A frame that came late doesn't make the plate jump. */
function withSlideClock(target: number) {
  'worklet';
  const animation = defineAnimation<AnimationObject<number>>(target, () => {
    'worklet';
    return {
      // Until it starts this names the value that it leads to.
      current: target,
      lastFrame: 0,
      onStart(clock: SlideClock, value: number, now: number) {
        clock.current = value;
        clock.lastFrame = now;
      },
      onFrame(clock: SlideClock, now: number) {
        clock.current = Math.min(target, clock.current + Math.min(now - clock.lastFrame, SLIDE_MAX_FRAME_MS));
        clock.lastFrame = now;
        return clock.current >= target;
      },
    };
  });
  // What an animated value takes is typed as the value itself.
  return animation as unknown as number;
}

function swell({lens, lensTimer}: PillMotion) {
  'worklet';
  cancelAnimation(lensTimer);
  lens.value = withSpring(1, FIRM);
}

function dropLens({lens}: PillMotion) {
  'worklet';
  lens.value = withSpring(0, SOFT);
}

function lift({liftedIndex, plateLift}: PillMotion, index: number) {
  'worklet';
  liftedIndex.value = index;
  plateLift.value = withSpring(HOLD_PLATE_SCALE, SOFT);
}

/** The plate rests on a tab at once. */
export function snap(motion: PillMotion, index: number) {
  'worklet';
  motion.selectedIndex.value = index;
  motion.arrivingIndex.value = NONE;
  motion.slide.value = {from: index, velocity: 0, to: index};
  motion.slideClock.value = 0;
  motion.litIndex.value = index;
  motion.pressedIndex.value = NONE;
  motion.liftedIndex.value = NONE;
  cancelAnimation(motion.liftTimer);
  cancelAnimation(motion.lensTimer);
  motion.lens.value = 0;
  motion.plateLift.value = 1;
  motion.glintOpacity.value = 0;
}

/** Another tab was chosen. A plate that is still on its way goes on from where it is, as fast as it is. */
export function commit(motion: PillMotion, index: number) {
  'worklet';
  const {slide, slideClock, selectedIndex, fingerIndex, liftedIndex} = motion;
  const previous = selectedIndex.value;
  if (index === previous) return;
  if (motion.isReduced) return snap(motion, index);
  selectedIndex.value = index;
  motion.pressedIndex.value = NONE;

  const {position, velocity} = getSpringState(slide.value, slideClock.value, SLIDE_SPRING);
  const segment = {from: position, velocity, to: index};
  slide.value = segment;
  slideClock.value = 0;
  slideClock.value = withSlideClock(getSpringSettleMs(segment, SLIDE_SPRING));
  motion.arrivingIndex.value = index;
  motion.litIndex.value = NONE;
  if (motion.isPlain) return;

  motion.glintDirection.value = index > previous ? 1 : -1;
  motion.glintOpacity.value = 0;
  swell(motion);
  startTimer(motion.liftTimer, PRESS_PHASE_MS, () => {
    'worklet';
    if (fingerIndex.value === index && liftedIndex.value !== index) lift(motion, index);
  });
}

export function isArriving(arrivingIndex: number, position: number) {
  'worklet';
  return arrivingIndex !== NONE && Math.abs(position - arrivingIndex) < ARRIVAL_DISTANCE;
}

export function arrive(motion: PillMotion) {
  'worklet';
  const index = motion.arrivingIndex.value;
  motion.arrivingIndex.value = NONE;
  motion.litIndex.value = index;
  if (motion.isPlain) return;

  const wait = Math.max(0, PRESS_PHASE_MS - motion.slideClock.value);
  motion.glintProgress.value = 0;
  motion.glintProgress.value = withDelay(
    wait,
    withTiming(1, {duration: GLINT_TRAVEL_MS, easing: GLINT_EASING}),
  );
  motion.glintOpacity.value = 0;
  motion.glintOpacity.value = withDelay(
    wait,
    withSequence(
      withTiming(GLINT_PEAK, {duration: GLINT_FADE_IN_MS, easing: Easing.linear}),
      withDelay(
        GLINT_TRAVEL_MS - GLINT_FADE_IN_MS - GLINT_FADE_OUT_MS,
        withTiming(0, {duration: GLINT_FADE_OUT_MS, easing: GLINT_EASING}),
      ),
    ),
  );
  startTimer(motion.lensTimer, wait + LENS_DROP_DELAY_MS, () => {
    'worklet';
    if (motion.fingerIndex.value !== index) dropLens(motion);
  });
}

export function touchDown(motion: PillMotion, index: number) {
  'worklet';
  const {pressedIndex} = motion;
  motion.fingerIndex.value = index;
  if (motion.isReduced || index !== motion.selectedIndex.value) return;
  pressedIndex.value = index;
  swell(motion);
  startTimer(motion.liftTimer, PRESS_PHASE_MS, () => {
    'worklet';
    if (pressedIndex.value === index) lift(motion, index);
  });
}

export function touchUp(motion: PillMotion) {
  'worklet';
  const index = motion.fingerIndex.value;
  if (index === NONE) return;
  motion.fingerIndex.value = NONE;
  const wasLifted = motion.liftedIndex.value === index;
  if (wasLifted) {
    motion.liftedIndex.value = NONE;
    motion.plateLift.value = withSpring(1, FIRM);
  }
  if (motion.pressedIndex.value === index) {
    motion.pressedIndex.value = NONE;
    startTimer(motion.lensTimer, LENS_DROP_DELAY_MS, () => {
      'worklet';
      dropLens(motion);
    });
  } else if (wasLifted) {
    cancelAnimation(motion.lensTimer);
    dropLens(motion);
  }
}
