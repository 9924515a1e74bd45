/*
 * Notes the first item a viewer sees and, when the layout basis changes, jumps the list back to it
 * until the attempts run out or the viewer scrolls. The state lives in one closure per component,
 * so changing it draws nothing: each render sets the key before it hands out list props, an effect
 * follows the basis, and the list's own events update the index. The same index picks the start of
 * a list that mounts under a new remountKey.
 */
import {type RefObject, useEffect, useState} from 'react';
import {type ViewToken} from 'react-native';

import {clock} from '#/platform/clock/clock';
import {isNativeScrollAnchoringPending} from '#/ui/dimensions/rotation';

import {onViewerScroll} from './onViewerScroll';

type RetainedList = {
  scrollToOffset(params: {offset: number; animated: boolean}): void;
  scrollToIndex(params: {index: number; animated: boolean}): unknown;
  getLayout?(index: number): {y: number; height: number} | undefined;
  getFirstItemOffset?(): number;
};
type Options = {
  listRef: RefObject<RetainedList | null>;
  /** Brings the list back to its place when it changes. */
  layoutBasis?: string;
  /** Keeps the place while the app runs, also without the list. */
  persistKey?: string;
};
type ListOptions = {
  /** The key under which the list is mounted: a new one starts at the retained item. */
  remountKey?: string | number;
  columnsPerRow?: number;
  itemsPerChunkedRow?: number;
  horizontal?: boolean;
};

const RESTORE_ATTEMPTS = [0, 80, 240, 600, 1200, 2000, 3500, 5000];
const RESTORE_END = 6000;
const VIEWABILITY = {itemVisiblePercentThreshold: 50, minimumViewTime: 100};

const persistedIndices = new Map<string, number>();

/** Remembers the first visible item of a list and brings the list back to it after a change of layout. */
export function useRetainedScrollIndex({listRef, layoutBasis, persistKey}: Options) {
  const [retained] = useState(createRetainedScroll);
  retained.setKey(persistKey);

  useEffect(() => retained.followLayout(listRef, layoutBasis), [layoutBasis, listRef, retained]);

  return {getRetainedScrollProps: retained.getProps};
}

function createRetainedScroll() {
  // Counted in items, not rows, so it still holds when the columns change: item 12 is in row 4
  // with three columns and in row 3 with four.
  let index = 0;
  let key: string | undefined;
  let lastBasis: string | undefined;
  let itemCount: number | undefined;
  let options: ListOptions = {};
  let followed: Options['listRef'] | undefined;
  // Set only while a restore is under way, so it also serves as the flag for that.
  let restoreOnce: (() => void) | undefined;
  let stopRestoring = () => {};
  let mounted: {remountKey?: string | number; initialScrollIndex?: number} | undefined;

  const rowSize = () => options.itemsPerChunkedRow ?? options.columnsPerRow ?? 1;

  function restore(list: RetainedList | null) {
    if (!list || index <= 0 || itemCount === undefined || index >= itemCount) return;
    const row = Math.floor(index / rowSize());
    const layout = options.horizontal ? undefined : list.getLayout?.(row);
    if (layout && layout.height > 0) {
      list.scrollToOffset({
        offset: Math.max(0, layout.y + (list.getFirstItemOffset?.() ?? 0)),
        animated: false,
      });
    } else list.scrollToIndex({index: row, animated: false});
  }

  const handlers = {
    viewabilityConfig: VIEWABILITY,
    onViewableItemsChanged({
      viewableItems,
    }: {
      viewableItems: readonly Pick<ViewToken, 'index' | 'isViewable'>[];
    }) {
      const first = viewableItems.find(item => item.isViewable && item.index !== null);
      // During a restore the list reports items from places it merely passes through. Taking one
      // would lose the index that the remaining attempts aim for.
      if (restoreOnce || !first) return;
      index = first.index! * (options.itemsPerChunkedRow ?? 1);
      if (key !== undefined) persistedIndices.set(key, index);
    },
    onContentSizeChange: () => restoreOnce?.(),
    onScrollBeginDrag: () => stopRestoring(),
    // The index here is a row: row 12 at an average length of 90 gives offset 1080, an estimate
    // that later attempts of a restore can correct.
    onScrollToIndexFailed(failure: {index: number; averageItemLength: number}) {
      followed?.current?.scrollToOffset({
        offset: failure.index * failure.averageItemLength,
        animated: false,
      });
    },
  };

  return {
    setKey(next: string | undefined) {
      if (next === key) return;
      key = next;
      index = persistedIndices.get(next ?? '') ?? 0;
      // Makes the next getProps choose a start again, even under the same remountKey.
      mounted = undefined;
    },

    followLayout(listRef: RefObject<RetainedList | null>, basis: string | undefined) {
      // The first basis is only noted. Going to or from undefined doesn't count as a change
      // either.
      const hasChanged = lastBasis !== undefined && basis !== undefined && basis !== lastBasis;
      lastBasis = basis;
      followed = listRef;
      if (!hasChanged || index <= 0 || isNativeScrollAnchoringPending()) return;
      restoreOnce = () => restore(listRef.current);
      const timers = RESTORE_ATTEMPTS.map(delay => clock.after(delay, restoreOnce!));
      // The arrow looks up stopRestoring when it fires, because the function that cancels these
      // timers is assigned only below.
      timers.push(clock.after(RESTORE_END, () => stopRestoring()));
      timers.push(onViewerScroll(() => stopRestoring()));
      stopRestoring = () => {
        restoreOnce = undefined;
        for (const cancel of timers) cancel();
      };
      return stopRestoring;
    },

    /** For the list, together with its item count. */
    getProps(count: number | undefined, listOptions: ListOptions = {}) {
      options = listOptions;
      itemCount = count;
      const {remountKey} = options;
      if (remountKey === undefined) return handlers;
      // A mounted list keeps its start while the viewer scrolls it.
      if (mounted?.remountKey !== remountKey) {
        const hasItem = index > 0 && count !== undefined && index < count;
        const initialScrollIndex = hasItem ? Math.floor(index / rowSize()) : undefined;
        // Nothing is stored while the count is unknown, so the first call with a count can still
        // choose the retained row.
        if (count === undefined) return {...handlers, initialScrollIndex};
        mounted = {remountKey, initialScrollIndex};
      }
      return {...handlers, initialScrollIndex: mounted.initialScrollIndex};
    },
  };
}
