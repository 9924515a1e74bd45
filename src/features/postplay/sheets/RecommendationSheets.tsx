import {useEffect, useState} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {selectorFinishRecommendedSeries} from '#/state/library/recommendedSeriesSelectors';

import {RecommendationSheet} from '../lazyScreens';
import {exitSheet, finishSheet, type RecommendationSheetKind} from './sheetKinds';

/** Over the player: other series for who leaves one or has finished it. */
export function RecommendationSheets() {
  const isSoon = useAppSelector(state => selectorFinishRecommendedSeries(state).length > 0);
  useEffect(() => {
    // Who leaves doesn't wait for its code.
    if (isSoon) void RecommendationSheet.preload();
  }, [isSoon]);
  return [exitSheet, finishSheet].map(kind => <Sheet key={kind.place} kind={kind} />);
}

function Sheet({kind}: {kind: RecommendationSheetKind}) {
  const isOpen = useAppSelector(kind.selectIsOpen);
  const [last, setLast] = useState({isOpen: false, openings: 0});
  if (last.isOpen !== isOpen) setLast({isOpen, openings: last.openings + (isOpen ? 1 : 0)});
  // Each opening is a new one.
  return last.openings > 0 && <RecommendationSheet key={last.openings} kind={kind} isOpen={isOpen} />;
}
