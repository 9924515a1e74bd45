import {useIsFocused} from '@react-navigation/native';
import {type RefObject, useEffect, useEffectEvent, useRef} from 'react';
import {type ScrollView} from 'react-native';

import {clock} from '#/platform/clock/clock';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';

/** In milliseconds, between two pages. */
const SCROLLS_FOR = 500;
/** On the slowest machines. */
const PAGE_COMES_WITHIN = 5_000;

type Options = {
  scrollRef: RefObject<ScrollView | null>;
  activeIndex: number;
  listLength: number;
  itemSize: number;
  /** Whether a page is there already. */
  hasPage: (index: number) => boolean;
};

/** Moves the pager in front by the keys for the previous and the next episode. */
export function usePlayerKeyboardScroll({scrollRef, activeIndex, listLength, itemSize, hasPage}: Options) {
  const isFocused = useIsFocused();
  const heading = useRef({index: 0, until: -Infinity, isCutShort: false});
  const scrollBy = useEffectEvent((step: number) => {
    if (!isFocused) return;
    const now = clock.monotonicNow();
    // Who presses on while the list still moves wants to get further.
    const target = (now < heading.current.until ? heading.current.index : activeIndex) + step;
    if (target < 0 || target >= listLength) return;
    const isCutShort = !hasPage(target);
    const until = now + (isCutShort ? PAGE_COMES_WITHIN : SCROLLS_FOR);
    heading.current = {index: target, until, isCutShort};
    scrollRef.current?.scrollTo({y: target * itemSize, animated: true});
  });
  // A browser's list gets no further than the pages that are there.
  const goOn = useEffectEvent(() => {
    if (heading.current.isCutShort) scrollBy(0);
  });
  useEffect(() => goOn(), [hasPage]);
  useEffect(
    () =>
      deviceEvents.subscribe<{direction: string}>('qv:playerScrollEpisode', ({direction}) =>
        scrollBy(direction === 'up' ? -1 : 1),
      ),
    [],
  );
}
