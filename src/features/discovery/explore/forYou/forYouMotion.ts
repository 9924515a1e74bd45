import {
  cancelAnimation,
  Easing,
  makeMutable,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import {evenWhenReduced} from '#/ui/motion/springs';

const RISE_MS = 200;
const HOLD_MS = 1350;
const FALL_MS = 450;
const SPIN_DEGREES = 300;
const KNOB_SPRING = {damping: 14, stiffness: 180, mass: 1};

// The switches of all clips move as one, and so do the shades over their pictures.
export const forYouKnobProgress = makeMutable(0);
export const forYouGlowOpacity = makeMutable(0);
/** In degrees. */
export const forYouSpinAngle = makeMutable(0);
/** 0: off, 1: glowing, 2: on. */
export const forYouTrackStage = makeMutable(0);
export const forYouDimOpacity = makeMutable(0);

const all = [forYouKnobProgress, forYouGlowOpacity, forYouSpinAngle, forYouTrackStage, forYouDimOpacity];
/** Where the switch stands, or is going. */
let shown: boolean | undefined;

/** Puts the switch in its place when nobody has moved it there. */
export function initForYouSwitch(isOn: boolean) {
  if (isOn === shown) return;
  shown = isOn;
  forYouKnobProgress.value = isOn ? 1 : 0;
  forYouTrackStage.value = isOn ? 2 : 0;
}

export function runForYouActivation(isOn: boolean) {
  shown = isOn;
  for (const value of all) cancelAnimation(value);
  forYouSpinAngle.value = 0;
  forYouKnobProgress.value = withSpring(isOn ? 1 : 0, KNOB_SPRING);
  const rise = {duration: RISE_MS, ...evenWhenReduced};
  const fall = {duration: FALL_MS, ...evenWhenReduced};
  forYouGlowOpacity.value = withSequence(
    withTiming(1, {...rise, easing: Easing.out(Easing.quad)}),
    withDelay(HOLD_MS, withTiming(0, {...fall, easing: Easing.in(Easing.quad)})),
  );
  forYouTrackStage.value = withSequence(
    withTiming(1, rise),
    withDelay(HOLD_MS, withTiming(isOn ? 2 : 0, fall)),
  );
  forYouSpinAngle.value = withDelay(
    RISE_MS,
    withTiming(SPIN_DEGREES, {duration: HOLD_MS, easing: Easing.linear}),
  );
  forYouDimOpacity.value = withSequence(
    withTiming(0.5, rise),
    withTiming(0.42, {duration: HOLD_MS, easing: Easing.linear, ...evenWhenReduced}),
    withTiming(0, fall),
  );
}
