/*
 * Sends key events to the native FocusableView and checks who hears them: the player's seek event
 * while the control has no focus, the control's own handlers while it has. All of them write to
 * one array, so their order is checked too. The player has to be active before the first press,
 * and is switched off again at the end.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter} from 'react-native';

import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {PlayerKeyboardModule} from '#/platform/nativeModules/PlayerKeyboardModule';

import {FocusableView} from './FocusableView';

/** As React Native sends it, whatever has the focus. */
const press = (key: string) =>
  [0, 1].forEach(eventKeyAction => DeviceEventEmitter.emit('onHWKeyEvent', {eventType: key, eventKeyAction}));

test('the focused control has the arrow keys, and Enter, which arrives as a click', () => {
  const told: string[] = [];
  const stop = deviceEvents.subscribe('qv:playerSeek', () => told.push('seek'));
  PlayerKeyboardModule!.setPlayerActive(true);
  render(
    <FocusableView
      testID="control"
      onArrowKey={direction => told.push(direction)}
      onActivate={() => told.push('activate')}
    />,
  );
  const control = screen.getByTestId('control');
  press('right');
  // The view keeps this tag and names itself as the next focus on both sides, so an arrow doesn't
  // move the focus away.
  fireEvent(control, 'focus', {nativeEvent: {target: 7}});
  expect(screen.getByTestId('control').props).toMatchObject({nextFocusLeft: 7, nextFocusRight: 7});
  press('right');
  press('left');
  // With neither target given the two compare equal, which counts as a click on the control
  // itself.
  fireEvent(control, 'click', {});
  // Here the targets differ, so no second 'activate' is expected.
  fireEvent(control, 'click', {target: 'a button inside', currentTarget: 'the control'});
  fireEvent(control, 'blur', {});
  press('left');
  // The 'seek' at the end shows that the blur gave the arrow keys back.
  expect(told).toEqual(['seek', 'next', 'prev', 'activate', 'seek']);
  PlayerKeyboardModule!.setPlayerActive(false);
  stop();
});
