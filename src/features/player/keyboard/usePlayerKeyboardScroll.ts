import {useIsFocused} from '@react-navigation/native';
import {type RefObject, useEffect, useEffectEvent, useRef} from 'react';
import {type ScrollView} from 'react-native';

import {clock} from '#/platform/clock/clock';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';

/** In milliseconds, between two pages. */
const SCROLLS_FOR = 500;

type Options = {
  scrollRef: RefObject<ScrollView | null>;
  activeIndex: number;
  listLength: number;
  itemSize: number;
};

/** Moves the pager in front by the keys for the previous and the next episode. */
export function usePlayerKeyboardScroll({scrollRef, activeIndex, listLength, itemSize}: Options) {
  const isFocused = useIsFocused();
  const heading = useRef({index: 0, until: -Infinity});
  const scrollBy = useEffectEvent((step: number) => {
    if (!isFocused) return;
    const now = clock.monotonicNow();
    // Who presses on while the list still moves wants to get further.
    const target = (now < heading.current.until ? heading.current.index : activeIndex) + step;
    if (target < 0 || target >= listLength) return;
    heading.current = {index: target, until: now + SCROLLS_FOR};
    scrollRef.current?.scrollTo({y: target * itemSize, animated: true});
  });
  useEffect(
    () =>
      deviceEvents.subscribe<{direction: string}>('qv:playerScrollEpisode', ({direction}) =>
        scrollBy(direction === 'up' ? -1 : 1),
      ),
    [],
  );
}
