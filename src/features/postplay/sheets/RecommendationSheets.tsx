import {useEffect} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {useHasBeen} from '#/navigation/modals/useHasBeen';
import {
  selectorFinishRecommendedSeries,
  selectorRecommendedSeriesModalShownCount,
} from '#/state/library/recommendedSeriesSelectors';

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
  const count = useAppSelector(selectorRecommendedSeriesModalShownCount);
  // Each opening is a new one.
  return useHasBeen(isOpen) && <RecommendationSheet key={count} kind={kind} isOpen={isOpen} />;
}
