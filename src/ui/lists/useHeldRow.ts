import {type RefObject, useEffectEvent, useLayoutEffect, useState} from 'react';
import {type ScrollView} from 'react-native';

import {clock} from '#/platform/clock/clock';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {onViewerScroll} from './onViewerScroll';
import {getPlaces, type RowHeights} from './rowWindow';

type Options = {
  scrollView: RefObject<ScrollView | null>;
  scroll: {readonly offset: number};
  rows: readonly {id: string}[];
  heights: RowHeights;
  /** Where the rows begin. */
  start: number;
};

/** So long may rows take to get their new heights. */
const HOLD_MS = 5000;

/** In a new window the first row that begins on the screen stays where the viewer had it, until he scrolls. */
export function useHeldRow({scrollView, scroll, rows, heights, start}: Options) {
  const {height, layoutBasis} = useDimensions();
  const [held] = useState(() => ({
    row: undefined as {id: string; gap: number} | undefined,
    letGo: () => void (held.row = undefined),
  }));
  const getTops = () => getPlaces(rows, heights, {height}).map(place => start + place.start);

  // The rows have their old heights yet.
  const hold = useEffectEvent(() => {
    const tops = getTops();
    const index = tops.findIndex(top => top >= scroll.offset);
    if (!held.row && index > 0) held.row = {id: rows[index]!.id, gap: tops[index]! - scroll.offset};
  });
  useLayoutEffect(() => {
    hold();
    const stops = [clock.after(HOLD_MS, held.letGo), onViewerScroll(held.letGo)];
    return () => stops.forEach(stop => stop());
  }, [held, layoutBasis]);

  const bringBack = useEffectEvent(() => {
    const {row} = held;
    const index = row ? rows.findIndex(({id}) => id === row.id) : -1;
    if (index >= 0) scrollView.current?.scrollTo({y: getTops()[index]! - row!.gap, animated: false});
  });
  useLayoutEffect(() => bringBack(), [heights, rows, start]);

  return held.letGo;
}
