import {lazy, Suspense, useEffect} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {useHasBeen} from '#/navigation/modals/useHasBeen';
import {
  selectorFinishRecommendedSeries,
  selectorRecommendedSeriesModalShownCount,
} from '#/state/library/recommendedSeriesSelectors';

import {exitSheet, finishSheet, type RecommendationSheetKind} from './sheetKinds';

const load = async () => ({default: (await import('./RecommendationSheet')).RecommendationSheet});
const RecommendationSheet = lazy(load);

/** Over the player: other series for who leaves one or has finished it. */
export function RecommendationSheets() {
  const isSoon = useAppSelector(state => selectorFinishRecommendedSeries(state).length > 0);
  useEffect(() => {
    // Who leaves doesn't wait for its code.
    if (isSoon) load().catch(() => undefined);
  }, [isSoon]);
  return [exitSheet, finishSheet].map(kind => <Sheet key={kind.place} kind={kind} />);
}

function Sheet({kind}: {kind: RecommendationSheetKind}) {
  const isOpen = useAppSelector(kind.selectIsOpen);
  const count = useAppSelector(selectorRecommendedSeriesModalShownCount);
  return (
    useHasBeen(isOpen) && (
      <Suspense fallback={null}>
        {/* Each opening is a new one. */}
        <RecommendationSheet key={count} kind={kind} isOpen={isOpen} />
      </Suspense>
    )
  );
}
