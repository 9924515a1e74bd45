import {useIsFocused} from '@react-navigation/native';
import {type RefObject, useEffect, useEffectEvent} from 'react';
import {type ScrollView} from 'react-native';

import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';

type Options = {
  scrollRef: RefObject<ScrollView | null>;
  activeIndex: number;
  listLength: number;
  itemSize: number;
};

/** Moves the pager in front by the keys for the previous and the next episode. */
export function usePlayerKeyboardScroll({scrollRef, activeIndex, listLength, itemSize}: Options) {
  const isFocused = useIsFocused();
  const scrollBy = useEffectEvent((step: number) => {
    if (!isFocused) return;
    const target = activeIndex + step;
    if (target >= 0 && target < listLength)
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
