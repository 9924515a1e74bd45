import {useAppSelector} from '#/core/store/hooks';
import {
  selectorExclusiveTeaserRelease,
  selectorPendingExclusiveContinuationId,
} from '#/state/catalogue/exclusiveTeaserSelectors';

import {useTeaserSeries} from './useTeaserSeries';

/** The continuation for which the viewer waits, or null. */
export function usePendingExclusiveTeaser() {
  const seriesId = useAppSelector(selectorPendingExclusiveContinuationId);
  const release = useAppSelector(state => selectorExclusiveTeaserRelease(state, seriesId ?? ''));
  const series = useTeaserSeries(seriesId);
  return seriesId && release && series ? {seriesId, release, series} : null;
}
