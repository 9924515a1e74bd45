import {type ReactNode, useDeferredValue, useState} from 'react';
import {ScrollView, View} from 'react-native';

import {usePlayerKeyboardScroll} from '../keyboard/usePlayerKeyboardScroll';
import {PageStops} from './PageStops';
import {pagingProps} from './pagingProps';
import {usePageTracking} from './usePageTracking';
import {type Refreshing, usePullToRefresh} from './usePullToRefresh';
import {useWheelPaging} from './useWheelPaging';

type Props<Item> = {
  items: readonly Item[];
  getKey: (item: Item) => string;
  renderPage: (item: Item, index: number) => ReactNode;
  pageHeight: number;
  /** The page in view. */
  activeIndex: number;
  onActiveIndexChange: (index: number) => void;
  isScrollEnabled?: boolean;
  /** Lets the viewer pull the first page down for others. */
  refreshing?: Refreshing;
  testID: string;
};

/** On each side of the viewer: the nearest has its player, the one behind it a picture that still leaves. */
const PAGES_AROUND = 2;

/** Pages one below the other, one a swipe. Each has its place; only those round the viewer are built. */
export function Pager<Item>({
  items,
  getKey,
  renderPage,
  pageHeight,
  activeIndex,
  onActiveIndexChange,
  isScrollEnabled = true,
  refreshing,
  testID,
}: Props<Item>) {
  const {list, onScroll} = usePageTracking(activeIndex, items.length, pageHeight, onActiveIndexChange);
  useWheelPaging(list, isScrollEnabled);
  const {refreshControl, indicator} = usePullToRefresh(list, activeIndex === 0, refreshing);
  // Android scrolls whenever this changes.
  const [firstOffset] = useState({x: 0, y: activeIndex * pageHeight});
  // The pages that come next are built once the one that came into view has had its turn: the first one has it alone.
  const center = useDeferredValue(activeIndex, -Infinity);
  // On a slow device that takes a few swipes: until then the page that each one leaves stays, half in view as it is.
  const [turn, setTurn] = useState({from: activeIndex, to: activeIndex});
  if (turn.to !== activeIndex) setTurn({from: turn.to, to: activeIndex});
  const pages = items
    .map((item, index) => ({item, index}))
    .filter(
      ({index}) => index === activeIndex || index === turn.from || Math.abs(index - center) <= PAGES_AROUND,
    );
  usePlayerKeyboardScroll({scrollRef: list, activeIndex, listLength: items.length, itemSize: pageHeight});

  return (
    <>
      <ScrollView
        {...pagingProps}
        ref={list}
        testID={testID}
        contentOffset={firstOffset}
        scrollEnabled={isScrollEnabled}
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
        scrollEventThrottle={16}
        refreshControl={refreshControl}
        onScroll={onScroll}
      >
        <View style={{height: items.length * pageHeight}}>
          <PageStops count={items.length} />
          {pages.map(({item, index}) => (
            <View
              key={getKey(item)}
              style={{position: 'absolute', width: '100%', top: index * pageHeight, height: pageHeight}}
            >
              {renderPage(item, index)}
            </View>
          ))}
        </View>
      </ScrollView>
      {indicator}
    </>
  );
}
