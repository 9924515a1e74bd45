import {clockControls} from '#/platform/clock/clock';

import {createTabPresses} from './createTabPresses';

function setUp() {
  const presses = createTabPresses();
  const runs: string[] = [];
  return {
    runs,
    down: (key: string, focused = false) => presses.pressIn(key, focused, () => runs.push(key)),
    up: (key: string) => presses.pressOut(key),
    press: (key: string) => presses.press(key, () => runs.push(key)),
  };
}

test('a tap on another tab presses it once, when the finger goes down', async () => {
  const {runs, down, up, press} = setUp();
  down('me');
  expect(runs).toEqual(['me']);
  up('me');
  await clockControls.advance(50);
  press('me');
  expect(runs).toEqual(['me']);
});

test('a tap on the open tab presses it on release', () => {
  const {runs, down, up, press} = setUp();
  down('home', true);
  expect(runs).toEqual([]);
  up('home');
  press('home');
  expect(runs).toEqual(['home']);
});

test('a second finger neither presses nor undoes the first one’s press', () => {
  const {runs, down, up, press} = setUp();
  down('me');
  down('home');
  press('home');
  up('me');
  press('me');
  expect(runs).toEqual(['me']);
});

test('a press that was given up is forgotten: a key works afterwards', async () => {
  const {runs, down, up, press} = setUp();
  down('me');
  up('me');
  await clockControls.advance(500);
  press('me');
  expect(runs).toEqual(['me', 'me']);
});
