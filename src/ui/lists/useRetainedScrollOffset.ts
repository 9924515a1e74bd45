import {type RefObject, useEffect, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native';

type OffsetList = {scrollToOffset(params: {offset: number; animated: boolean}): void};
type Options = {listRef: RefObject<OffsetList | null>; layoutBasis?: string; persistKey: string};
/** Of the row: from one item's start to the next, and what comes before the first. */
type RowGeometry = {itemPitch: number; leadingInset?: number};

const persistedPositions = new Map<string, number>();

/** Keeps a horizontal list at the same item, also when the window changes or the list comes back. */
export function useRetainedScrollOffset({listRef, layoutBasis, persistKey}: Options) {
  const [geometry] = useState({itemPitch: 1, leadingInset: 0});

  useEffect(() => {
    // A recycled list still stands where the viewer left the one before.
    const position = persistedPositions.get(persistKey);
    const offset = position === undefined ? 0 : geometry.leadingInset + position * geometry.itemPitch;
    listRef.current?.scrollToOffset({offset, animated: false});
  }, [geometry, layoutBasis, listRef, persistKey]);

  function onScroll({nativeEvent: {contentOffset}}: NativeSyntheticEvent<NativeScrollEvent>) {
    persistedPositions.set(persistKey, (contentOffset.x - geometry.leadingInset) / geometry.itemPitch);
  }

  return {
    getRetainedOffsetProps({itemPitch, leadingInset = 0}: RowGeometry) {
      Object.assign(geometry, {itemPitch, leadingInset});
      return {onScroll, scrollEventThrottle: 100};
    },
  };
}
