import {useLayoutEffect, useRef} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView} from 'react-native';

import {afterNextFrame} from '#/platform/clock/afterNextFrame';

/** Keeps the list and the active index together, whichever of them moves. */
export function usePageTracking(
  activeIndex: number,
  count: number,
  pageHeight: number,
  onActiveIndexChange: (index: number) => void,
) {
  const list = useRef<ScrollView>(null);
  const shown = useRef({index: -1, pageHeight, isTurning: false});
  const active = useRef(activeIndex);
  /** How many pages the list had when it last moved: those that have just come aren't laid out yet. */
  const laidOut = useRef(count);

  const place = () =>
    list.current?.scrollTo({y: shown.current.index * shown.current.pageHeight, animated: false});

  useLayoutEffect(() => {
    const {index, pageHeight: oldHeight, isTurning} = shown.current;
    active.current = activeIndex;
    // An episode may end while the viewer turns its page: where that leads is theirs to say.
    if (isTurning && oldHeight === pageHeight) return;
    shown.current = {index: activeIndex, pageHeight, isTurning: false};
    if (index !== activeIndex || oldHeight !== pageHeight) place();
    // Android scrolls before it lays out the higher pages, and no further than the old ones reach.
    if (oldHeight < pageHeight) afterNextFrame(place);
  }, [activeIndex, pageHeight]);

  function onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    const {contentOffset, contentSize, layoutMeasurement} = nativeEvent;
    const differs = (one: number, other: number) => Math.abs(one - other) > 1;
    // While the window turns, the offset still counts in pages of the old height, or ends with them.
    const pages = [count, laidOut.current].find(number => !differs(contentSize.height, number * pageHeight));
    if (pages === undefined || differs(layoutMeasurement.height, pageHeight)) return;
    laidOut.current = pages;
    const index = Math.min(count - 1, Math.max(0, Math.round(contentOffset.y / pageHeight)));
    // Android's pages are as high as the list itself, to the fraction of a pixel that adds up over many.
    const restsAt = (height: number) => !differs(contentOffset.y, index * height);
    const isTurning = !restsAt(pageHeight) && !restsAt(layoutMeasurement.height);
    const isTurned = index !== shown.current.index;
    const isOvertaken = active.current !== shown.current.index;
    shown.current.isTurning = isTurning;
    if (isOvertaken ? isTurning : !isTurned) return;
    shown.current.index = isTurned ? index : active.current;
    // The browser's own way back to the page ends with one more frame.
    if (!isTurned) return afterNextFrame(place);
    active.current = index;
    onActiveIndexChange(index);
  }

  return {list, onScroll};
}
