import {type RefObject, useLayoutEffect, useState} from 'react';
import {type ScrollView} from 'react-native';

import {clock} from '#/platform/clock/clock';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {onViewerScroll} from './onViewerScroll';
import {getPlaces, type RowHeights} from './rowWindow';

type Options = {
  scrollView: RefObject<ScrollView | null>;
  scroll: {readonly offset: number};
  isResting: boolean;
  rows: readonly {id: string}[];
  heights: RowHeights;
  /** Where the rows begin. */
  start: number;
};

/** So long may rows take to get their new heights. */
const HOLD_MS = 2000;

/** In a new window the first row that begins on the screen stays where the viewer had it, until he scrolls. */
export function useHeldRow({scrollView, scroll, isResting, rows, heights, start}: Options) {
  const {height, layoutBasis} = useDimensions();
  const [held] = useState(() => ({
    row: undefined as {id: string; gap: number} | undefined,
    isHeld: false,
    letGo: () => void (held.isHeld = false),
  }));

  useLayoutEffect(() => {
    held.isHeld = held.row !== undefined;
    const stops = [clock.after(HOLD_MS, held.letGo), onViewerScroll(held.letGo)];
    return () => stops.forEach(stop => stop());
  }, [held, layoutBasis]);

  useLayoutEffect(() => {
    const places = getPlaces(rows, heights, {height});
    const getTop = (index: number) => start + places[index]!.start;
    if (held.isHeld) {
      const index = rows.findIndex(({id}) => id === held.row?.id);
      if (index >= 0) scrollView.current?.scrollTo({y: getTop(index) - held.row!.gap, animated: false});
    } else if (isResting) {
      const index = places.findIndex((_, at) => getTop(at) >= scroll.offset);
      held.row = index > 0 ? {id: rows[index]!.id, gap: getTop(index) - scroll.offset} : undefined;
    }
  }, [held, height, heights, isResting, layoutBasis, rows, scroll, scrollView, start]);

  return held.letGo;
}
