import {renderHook} from '@testing-library/react-native';
import {type ScrollView} from 'react-native';

import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {createAppStore} from '#/shell/store/createAppStore';
import {onScreen} from '#tests/onScreen';

import {usePlayerKeyboardScroll} from './usePlayerKeyboardScroll';

test.each([
  {keys: ['down'], from: 3, leadsTo: [4]},
  // The list still moves.
  {keys: ['down', 'down', 'up'], from: 3, leadsTo: [4, 5, 4]},
  {keys: ['up', 'up'], from: 1, leadsTo: [0]},
  {keys: ['down', 'down'], from: 7, leadsTo: [8]},
])('$keys from page $from leads to $leadsTo', ({keys, from, leadsTo}) => {
  const told: number[] = [];
  const list = {scrollTo: ({y}: {y: number}) => void told.push(y / 100)} as unknown as ScrollView;
  renderHook(
    () =>
      usePlayerKeyboardScroll({scrollRef: {current: list}, activeIndex: from, listLength: 9, itemSize: 100}),
    onScreen(createAppStore().store),
  );
  for (const direction of keys) deviceEvents.emit('qv:playerScrollEpisode', {direction});
  expect(told).toEqual(leadsTo);
});
