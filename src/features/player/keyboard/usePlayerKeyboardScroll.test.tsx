import {renderHook} from '@testing-library/react-native';
import {type ScrollView} from 'react-native';

import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {createAppStore} from '#/shell/store/createAppStore';
import {onScreen} from '#tests/onScreen';

import {usePlayerKeyboardScroll} from './usePlayerKeyboardScroll';

test('a key that comes before its page leads there once the page has come', () => {
  const told: number[] = [];
  const list = {scrollTo: ({y}: {y: number}) => void told.push(y)} as unknown as ScrollView;
  const {rerender} = renderHook(
    ({pages}: {pages: number[]}) =>
      usePlayerKeyboardScroll({
        scrollRef: {current: list},
        activeIndex: 3,
        listLength: 9,
        itemSize: 100,
        hasPage: index => pages.includes(index),
      }),
    {...onScreen(createAppStore().store), initialProps: {pages: [3]}},
  );
  deviceEvents.emit('qv:playerScrollEpisode', {direction: 'down'});
  told.length = 0;
  rerender({pages: [2, 3, 4]});
  expect(told).toEqual([400]);
  rerender({pages: [3, 4, 5]});
  expect(told).toEqual([400]);
});
