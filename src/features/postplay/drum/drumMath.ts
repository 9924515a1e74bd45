/** How far a finger may take the drum from where it began, in slots. */
const MAX_DRAG = 2;
/** Seconds of the finger's speed that count towards where the drum comes to rest. */
const PROJECTION = 0.15;

/** The drum shows each series again and again. It rests on the slots from `base` on, with room to both sides. */
export function getDrumSlots(count: number) {
  const base = count * Math.ceil(12 / count);
  return {base, slotsCount: base + count + 2 * MAX_DRAG + 1};
}

export const getSeriesAt = (slot: number, count: number) => ((slot % count) + count) % count;

export function keepNear(position: number, origin: number) {
  'worklet';
  return Math.min(Math.max(position, origin - MAX_DRAG), origin + MAX_DRAG);
}

/** Where a drag ends: at most one slot from where the finger let go. */
export function getRestingSlot(position: number, dragStart: number, velocityInSlots: number) {
  'worklet';
  const released = Math.round(position);
  const origin = Math.round(dragStart);
  const projected = Math.round(position - velocityInSlots * PROJECTION);
  return Math.min(Math.max(projected, released - 1, origin - MAX_DRAG), released + 1, origin + MAX_DRAG);
}
