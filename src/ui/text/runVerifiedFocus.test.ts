import {clockControls} from '#/platform/clock/clock';

import {runVerifiedFocus} from './runVerifiedFocus';

test.each([
  {name: 'tries four times for a keyboard that never comes', withRetries: true, comesAt: Infinity, calls: 4},
  {name: 'stops once the keyboard is there', withRetries: true, comesAt: 500, calls: 2},
  {name: 'focuses once without retries', withRetries: false, comesAt: Infinity, calls: 1},
])('$name', async ({withRetries, comesAt, calls}) => {
  const focus = jest.fn();
  let time = 0;
  runVerifiedFocus({focus, blur: () => {}, isKeyboardVisible: () => time >= comesAt, withRetries});
  for (; time < 3000; time += 100) await clockControls.advance(100);
  expect(focus).toHaveBeenCalledTimes(calls);
});
