import {type RefObject, useEffect, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native';

type OffsetList = {scrollToOffset(params: {offset: number; animated: boolean}): void};
type Options = {listRef: RefObject<OffsetList | null>; layoutBasis?: string; persistKey: string};
/** Of the row: from one item's start to the next, and what comes before the first. */
type RowGeometry = {itemPitch: number; leadingInset?: number};

const persistedPositions = new Map<string, number>();

/** In items, where the viewer left the list. */
export const getRetainedPosition = (persistKey: string) => persistedPositions.get(persistKey) ?? 0;

/** Keeps a horizontal list at the same item, also when the window changes or the list comes back. */
export function useRetainedScrollOffset({listRef, layoutBasis, persistKey}: Options) {
  const [row] = useState({itemPitch: 1, leadingInset: 0, offset: 0});

  useEffect(() => {
    const position = persistedPositions.get(persistKey);
    const offset = position === undefined ? 0 : row.leadingInset + position * row.itemPitch;
    // A recycled list still stands where the viewer left the one before. Most don't, and scrolling costs a layout.
    if (Math.abs(offset - row.offset) < 1) return;
    row.offset = offset;
    listRef.current?.scrollToOffset({offset, animated: false});
  }, [layoutBasis, listRef, persistKey, row]);

  function onScroll({nativeEvent: {contentOffset}}: NativeSyntheticEvent<NativeScrollEvent>) {
    row.offset = contentOffset.x;
    persistedPositions.set(persistKey, (contentOffset.x - row.leadingInset) / row.itemPitch);
  }

  return {
    getRetainedOffsetProps({itemPitch, leadingInset = 0}: RowGeometry) {
      Object.assign(row, {itemPitch, leadingInset});
      return {onScroll, scrollEventThrottle: 100};
    },
  };
}
