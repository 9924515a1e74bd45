/*
 * Checks turnHighlightedPicks against a fixed start, with time given as hours since then. Both
 * tests go on from the picks of the very first call.
 */
import {ONE_HOUR_IN_MS} from '#/core/constants/time';

import {type HighlightedPicks, turnHighlightedPicks} from './highlightedPicks';

const ids = ['a', 'b', 'c'];
const start = Date.parse('2027-01-01T12:00:00.000Z');
const turn = (picks: HighlightedPicks, hours: number, isPickFinished = false, list = ids) =>
  turnHighlightedPicks(picks, {ids: list, isPickFinished, now: start + hours * ONE_HOUR_IN_MS});

const first = turn({watched: [], history: []}, 0);

test('each series has three days, then the next one, and the first again after the last', () => {
  expect(first).toEqual({watched: [], history: [0], date: '2027-01-01T12:00:00.000Z'});
  // toBe asks for the same object, not an equal one: the hook tells by identity that nothing has
  // changed.
  expect(turn(first, 71.9)).toBe(first);
  // Each step turns the picks before it: [0], [1, 0], [2, 1, 0], and, with all three places used,
  // [0] again.
  const shown = [72, 144, 216].reduce((picks, hours) => [...picks, turn(picks.at(-1)!, hours)], [first]);
  expect(shown.map(({history}) => history[0])).toEqual([0, 1, 2, 0]);
  // Three had their turn; now the list has two.
  expect(turn(shown[2]!, 216, false, ['a', 'b']).history).toEqual([0]);
});

test('a series that was watched to its end makes way at once; once all were, nothing turns', () => {
  const second = turn(first, 1, true);
  expect(second).toMatchObject({watched: ['a'], history: [1, 0]});
  const all = {...second, watched: ids};
  expect(turn(all, 1000, true)).toBe(all);
});
