import {type WithSpringConfig} from 'react-native-reanimated';

/** `response` is the period in seconds of the spring without damping; `dampingRatio` lies below 1. */
type Spring = {response: number; dampingRatio: number};

/** A way from a place and a speed (units a second) to another place. */
export type SpringSegment = {from: number; velocity: number; to: number};

export const TAB_PLATE_SLIDE_SPRING: Spring = {response: 0.38, dampingRatio: 0.8};

/** In tabs: a third of a pixel. */
const SETTLED_DISTANCE = 0.004;

function solve({from, velocity, to}: SpringSegment, {response, dampingRatio}: Spring) {
  'worklet';
  const frequency = (2 * Math.PI) / response;
  const decay = dampingRatio * frequency;
  const dampedFrequency = frequency * Math.sqrt(1 - dampingRatio ** 2);
  const offset = from - to;
  return {frequency, decay, dampedFrequency, offset, swing: (velocity + decay * offset) / dampedFrequency};
}

/** In closed form, so that a frame needs nothing from the one before. */
export function getSpringState(segment: SpringSegment, elapsedMs: number, spring: Spring) {
  'worklet';
  const {frequency, decay, dampedFrequency, offset, swing} = solve(segment, spring);
  const time = elapsedMs / 1000;
  const envelope = Math.exp(-decay * time);
  const cosine = Math.cos(dampedFrequency * time);
  const sine = Math.sin(dampedFrequency * time);
  const pull = (frequency ** 2 * offset + decay * segment.velocity) / dampedFrequency;
  return {
    position: segment.to + envelope * (offset * cosine + swing * sine),
    velocity: envelope * (segment.velocity * cosine - pull * sine),
  };
}

/** How long the motion can still be seen. */
export function getSpringSettleMs(segment: SpringSegment, spring: Spring) {
  'worklet';
  const {decay, offset, swing} = solve(segment, spring);
  const amplitude = Math.hypot(offset, swing);
  return amplitude > SETTLED_DISTANCE ? (Math.log(amplitude / SETTLED_DISTANCE) / decay) * 1000 : 0;
}

/** The same spring for `withSpring`. */
export function getSpringConfig({response, dampingRatio}: Spring): WithSpringConfig {
  const frequency = (2 * Math.PI) / response;
  return {mass: 1, stiffness: frequency ** 2, damping: 2 * dampingRatio * frequency};
}
