import {getDrumSlots, getRestingSlot, getSeriesAt} from './drumMath';

test.each([
  ['a fast flick passes one slot', [10.3, 10, -15], 11],
  ['a slow release goes to the nearer one', [10.6, 10, 0], 11],
  ['nobody gets further than two slots', [12, 10, -15], 12],
] as const)('%s', (_, drag, slot) => {
  const [position, dragStart, velocity] = drag;
  expect(getRestingSlot(position, dragStart, velocity)).toBe(slot);
});

test.each([1, 2, 3, 5])('the drum with %d series rests on the first one', count => {
  const {base, slotsCount} = getDrumSlots(count);
  expect([getSeriesAt(base, count), getSeriesAt(base - 1, count)]).toEqual([0, count - 1]);
  expect(slotsCount).toBeGreaterThan(base + count + 2);
});
