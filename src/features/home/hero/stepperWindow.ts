import {wrapCarouselProgress} from '#/ui/lists/carouselLayout';

export const MAX_VISIBLE_DOTS = 7;
const EDGE_DOTS = 1;
const SETTLE_EPSILON = 0.01;

export type StepperWindow = {start: number; settledStart: number};

/** Which dots show. The window stays until the active dot comes near its edge, then moves with it. */
export function moveStepperWindow(
  position: number,
  count: number,
  {settledStart}: StepperWindow,
): StepperWindow {
  'worklet';
  const visible = Math.min(count, MAX_VISIBLE_DOTS);
  if (count <= visible) return {start: 0, settledStart: 0};
  const current = wrapCarouselProgress(position, count);
  const maxStart = count - visible;
  // From the last item back to the first.
  if (current > count - 1) return {start: maxStart * (count - current), settledStart};

  const pulled = Math.max(current - (visible - 1 - EDGE_DOTS), Math.min(current - EDGE_DOTS, settledStart));
  const start = Math.min(maxStart, Math.max(0, pulled));
  if (Math.abs(current - Math.round(current)) > SETTLE_EPSILON) return {start, settledStart};
  return {start: Math.round(start), settledStart: Math.round(start)};
}

/** How much of a dot's place the position has reached, across the ends too. */
export function getActiveness(position: number, index: number, count: number) {
  'worklet';
  const distance = Math.abs(wrapCarouselProgress(position, count) - index);
  return Math.max(0, 1 - Math.min(distance, count - distance));
}

/** How far the active dot, which is longer, pushes another one along: from 0 to 1. */
export function getPush(position: number, index: number, count: number) {
  'worklet';
  const current = wrapCarouselProgress(position, count);
  const byDotBefore = Math.min(1, Math.max(0, index - current));
  // The last one gives its length to the first.
  return index === 0 ? 0 : Math.max(byDotBefore, current - (count - 1));
}
