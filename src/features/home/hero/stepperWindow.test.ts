import {getActiveness, getPush, moveStepperWindow} from './stepperWindow';

const walk = (positions: number[], count: number) =>
  positions.reduce((window, position) => moveStepperWindow(position, count, window), {
    start: 0,
    settledStart: 0,
  }).start;

test.each([
  ['few dots need no window', [0, 1, 5, 6], 7, 0],
  ['the window stays while the active dot is inside', [0, 1, 2, 3, 4, 5], 10, 0],
  ['it moves before the active dot is the last visible one', [5, 6], 10, 1],
  ['it ends with the last dot', [5, 6, 7, 8, 9], 10, 3],
  ['going back, it waits for the second place', [6, 7, 8, 9, 8, 7, 5], 10, 3],
  ['and moves on from there', [6, 7, 8, 9, 8, 7, 5, 4, 3], 10, 2],
  ['from the last dot to the first it slides back', [9, 9.5], 10, 1.5],
] as const)('%s', (_, positions, count, start) => {
  expect(walk([...positions], count)).toBeCloseTo(start);
});

test('a dot is active when the position stands on it, from both sides', () => {
  expect([0, 9.75, 9, 1].map(position => getActiveness(position, 0, 10))).toEqual([1, 0.75, 0, 0]);
});

test('the dots behind the active one make room for its length', () => {
  const pushes = (position: number) => [0, 1, 2, 3].map(index => getPush(position, index, 4));
  expect([0, 1.25, 3, 3.5].map(pushes)).toEqual([
    [0, 1, 1, 1],
    [0, 0, 0.75, 1],
    [0, 0, 0, 0],
    [0, 0.5, 0.5, 0.5],
  ]);
});
