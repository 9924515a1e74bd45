import {DeviceEventEmitter} from 'react-native';

import {deviceEvents} from '../deviceEvents/deviceEvents';
import {suspendPlayerKeys} from '../keyboard/playerKeys';
import {PlayerKeyboardModule} from './PlayerKeyboardModule';

const told: string[] = [];
for (const event of ['TogglePlayPause', 'Seek', 'ScrollEpisode', 'ControlsActivity'])
  deviceEvents.subscribe(`qv:player${event}`, (payload?: {direction: string}) =>
    told.push([event, payload?.direction].filter(Boolean).join(' ')),
  );

/** As React Native sends it; -1: the focus has moved. */
const send = (eventType: string, eventKeyAction: number) =>
  DeviceEventEmitter.emit('onHWKeyEvent', {eventType, eventKeyAction, tag: 7});

function press(key: string, times = 1) {
  told.length = 0;
  for (let time = 0; time < times; time++) send(key, 0);
  send(key, 1);
  return told.join(', ');
}

test('keys reach the player while it is in front and nothing covers it', () => {
  expect(press('playPause')).toBe('');
  PlayerKeyboardModule!.setPlayerActive(true);
  expect(press('playPause', 3)).toBe('TogglePlayPause');
  expect(press('left', 2)).toBe('Seek back, Seek back');
  expect(press('down', 2)).toBe('ScrollEpisode down');
  expect(press('down')).toBe('ScrollEpisode down');
  expect(press('select')).toBe('ControlsActivity');
  send('blur', -1);
  send('focus', -1);
  expect(told).toEqual(['ControlsActivity']);

  const resume = suspendPlayerKeys();
  expect(press('right')).toBe('');
  resume();
  expect(press('right')).toBe('Seek forward');

  PlayerKeyboardModule!.setPlayerActive(false);
  expect(press('right')).toBe('');
});
