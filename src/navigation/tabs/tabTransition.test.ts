import {Animated} from 'react-native';

import {clockControls} from '#/platform/clock/clock';

import {
  getIsTabTransitionRunning,
  getTabTransitionOptions,
  markTabTransitionEnded,
  markTabTransitionStarted,
  subscribeToTabTransition,
} from './tabTransition';

test('a change of tabs that nobody ends ends two seconds after its last start', async () => {
  const seen: boolean[] = [];
  const unsubscribe = subscribeToTabTransition(() => seen.push(getIsTabTransitionRunning()));
  markTabTransitionEnded();
  markTabTransitionStarted();
  await clockControls.advance(1500);
  markTabTransitionStarted();
  await clockControls.advance(1900);
  expect(seen).toEqual([true]);
  await clockControls.advance(200);
  expect(seen).toEqual([true, false]);
  unsubscribe();
});

test.each([
  [true, 0, 1],
  [true, 0.5, 0.432],
  [true, -0.5, 0.432],
  [true, 1, 0],
  [false, 0, 1],
  [false, 0.5, 0.268],
  [false, -1, 0],
])('a scene that is the open tab’s (%s) shows at %s with opacity %s', (isActiveTab, progress, opacity) => {
  const options = getTabTransitionOptions({isActiveTab, isVertical: false, shift: 28});
  const {sceneStyle} = options.sceneStyleInterpolator({current: {progress: new Animated.Value(progress)}});
  expect((sceneStyle.opacity as unknown as {__getValue(): number}).__getValue()).toBeCloseTo(opacity, 3);
});
