import {wrapCarouselProgress} from '#/ui/lists/carouselLayout';

/**
 * Of one cover in a pile of full-sized ones, the last on top. Only the upper one of the two in view fades: between two
 * half transparent ones the ground would shine through.
 */
export function getLayerOpacity(progress: number, index: number, count: number) {
  'worklet';
  if (count < 2) return 1;
  const position = wrapCarouselProgress(progress, count);
  const from = Math.floor(position);
  const to = (from + 1) % count;
  const blend = position - from;
  if (index === from) return from < to ? 1 : 1 - blend;
  if (index === to) return from < to ? blend : 1;
  return 0;
}
