import {act, renderHook} from '@testing-library/react-native';
import {type ScrollView} from 'react-native';

import {afterNextFrame} from '#/platform/clock/afterNextFrame';

import {usePageTracking} from './usePageTracking';

const COUNT = 60;
const LOW = 411;
const HIGH = 891;

const scrolledTo = (offset: number, content: number, height: number) =>
  ({
    nativeEvent: {
      contentOffset: {x: 0, y: offset},
      contentSize: {width: LOW, height: content},
      layoutMeasurement: {width: LOW, height},
    },
  }) as Parameters<ReturnType<typeof usePageTracking>['onScroll']>[0];

/** Android's list: in each frame it first scrolls, as far as its old pages reach, and then lays out the new ones. */
function createList(page: number, height: number) {
  let wishes: number[] = [];
  const told: {offset: number; content: number}[] = [];
  const list = {
    offset: 0,
    height,
    content: COUNT * page,
    scrollTo: ({y}: {y: number}) => void wishes.push(y),
    moveTo(y: number) {
      const offset = Math.max(0, Math.min(y, list.content - list.height));
      if (offset !== list.offset) told.push({offset, content: list.content});
      list.offset = offset;
    },
    drawFrame(newPage: number) {
      wishes.forEach(list.moveTo);
      wishes = [];
      list.content = COUNT * newPage;
      list.moveTo(list.offset);
      return told.splice(0);
    },
  };
  return list;
}

test.each([
  {at: 5, low: LOW, high: HIGH},
  {at: 40, low: LOW, high: HIGH},
  {at: 59, low: LOW, high: HIGH},
  // Sixty low pages are exactly as high as 27 high ones.
  {at: 5, low: 360, high: 800},
  {at: 40, low: 360, high: 800},
])('episode $at stays in view when the window grows from $low to $high', async ({at, low, high}) => {
  const native = createList(low, low);
  let active = at;
  const {result, rerender} = renderHook(
    ({height}: {height: number}) => {
      const tracking = usePageTracking(active, COUNT, height, index => (active = index));
      tracking.list.current = native as unknown as ScrollView;
      return tracking;
    },
    {initialProps: {height: low}},
  );
  const draw = (page: number) =>
    native
      .drawFrame(page)
      .forEach(({offset, content}) => result.current.onScroll(scrolledTo(offset, content, native.height)));
  native.scrollTo({y: at * low});
  draw(low);

  native.height = high;
  draw(low);
  rerender({height: high});
  draw(high);
  await act(() => new Promise<void>(afterNextFrame));
  draw(high);
  expect([active, native.offset / high]).toEqual([at, at]);
});

test('a swipe that ends while more pages come counts', () => {
  const onChange = jest.fn();
  const {result, rerender} = renderHook((count: number) => usePageTracking(11, count, HIGH, onChange), {
    initialProps: 15,
  });
  rerender(27);
  result.current.onScroll(scrolledTo(12 * HIGH, 15 * HIGH, HIGH));
  expect(onChange).toHaveBeenCalledWith(12);
});

test.each([
  {way: 'on', offsets: [11.3, 11.7, 12], isTold: [12], placedAt: []},
  {way: 'back', offsets: [10.7, 10.3, 10], isTold: [10], placedAt: []},
  {way: 'nowhere', offsets: [11.3, 11.2, 11], isTold: [], placedAt: [12]},
])('an episode that ends while its page is turned $way', async ({offsets, isTold, placedAt}) => {
  const onChange = jest.fn();
  const scrollTo = jest.fn();
  const {result, rerender} = renderHook(
    (active: number) => {
      const tracking = usePageTracking(active, COUNT, HIGH, onChange);
      tracking.list.current = {scrollTo} as unknown as ScrollView;
      return tracking;
    },
    {initialProps: 11},
  );
  scrollTo.mockClear();
  const [first, ...others] = offsets.map(page => scrolledTo(page * HIGH, COUNT * HIGH, HIGH));
  result.current.onScroll(first!);
  rerender(12);
  for (const event of others) result.current.onScroll(event);
  await act(() => new Promise<void>(afterNextFrame));
  expect(onChange.mock.calls.flat()).toEqual(isTold);
  expect(scrollTo.mock.calls.map(([{y}]) => y / HIGH)).toEqual(placedAt);
});
