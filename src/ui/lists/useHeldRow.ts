import {type RefObject, useEffectEvent, useLayoutEffect, useRef} from 'react';
import {type ScrollView} from 'react-native';

import {clock} from '#/platform/clock/clock';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {onViewerScroll} from './onViewerScroll';
import {getPlaces, type RowHeights} from './rowWindow';

type Options = {
  scrollView: RefObject<ScrollView | null>;
  scrollOffset: RefObject<number>;
  rows: readonly {id: string}[];
  heights: RowHeights;
  /** Where the rows begin. */
  start: number;
};

/** So long may rows take to get their new heights. */
const HOLD_MS = 5000;

/** In a new window the first row that begins on the screen stays where the viewer had it, until he scrolls. */
export function useHeldRow({scrollView, scrollOffset, rows, heights, start}: Options) {
  const {height, layoutBasis} = useDimensions();
  const held = useRef<{id: string; gap: number}>(undefined);
  const getTops = () => getPlaces(rows, heights, {height}).map(place => start + place.start);

  // The rows have their old heights yet.
  const hold = useEffectEvent(() => {
    const tops = getTops();
    const offset = scrollOffset.current;
    const index = tops.findIndex(top => top >= offset);
    if (!held.current && index > 0) held.current = {id: rows[index]!.id, gap: tops[index]! - offset};
  });
  useLayoutEffect(() => {
    hold();
    const letGo = () => void (held.current = undefined);
    const stops = [clock.after(HOLD_MS, letGo), onViewerScroll(letGo)];
    return () => stops.forEach(stop => stop());
  }, [layoutBasis]);

  const bringBack = useEffectEvent(() => {
    const row = held.current;
    const index = row ? rows.findIndex(({id}) => id === row.id) : -1;
    if (index >= 0) scrollView.current?.scrollTo({y: getTops()[index]! - row!.gap, animated: false});
  });
  useLayoutEffect(() => bringBack(), [heights, rows, start]);

  return () => void (held.current = undefined);
}
