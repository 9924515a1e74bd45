/*
 * Picks the series to suggest from a pool in the store and has it filled page by page. The two
 * exported hooks differ in when a page is due, and both hand that answer to useNextPage, which
 * holds back while a fetch runs or nothing more is to be had. As pool and flags live in the store,
 * pages fetched by one hook serve the other.
 */
import {useEffect} from 'react';

import {getRemoveContentData, isVideoDownloadEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {
  selectorIsAllServicesInitialized,
  selectorIsRemoteConfigInit,
  selectorIsSplashScreenHidden,
  selectorNetworkAvailable,
} from '#/state/app/appSelectors';
import {selectorDownloadSeries} from '#/state/downloads/downloadSelectors';
import {selectorEverFullyDownloadedSeriesIds, selectorHasAnyDownloads} from '#/state/downloads/downloadViews';
import {
  selectorRecommendedDownloadsIsExhausted,
  selectorRecommendedDownloadsIsFetching,
  selectorRecommendedDownloadsPool,
} from '#/state/downloads/recommendedDownloadsSelectors';
import {selectorOnboardingFinished} from '#/state/profile/userSelectors';

import {fetchRecommendedDownloads} from './fetchRecommendedDownloads';
import {filterRecommendedSeries} from './filterRecommendedSeries';

const PAGE_SIZE = 6;
const WARM_PAGE_SIZE = 2;
export const SHOWN_COUNT = 2;

/**
 * A fetch closes isOpen, and its end opens it again if a page is still due. Each such change
 * reruns the effect, so pages follow one another without a loop.
 */
function useNextPage(isDue: boolean, pageSize: number) {
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(selectorRecommendedDownloadsIsFetching);
  const isExhausted = useAppSelector(selectorRecommendedDownloadsIsExhausted);
  const isOpen = isDue && !isFetching && !isExhausted;
  useEffect(() => {
    if (isOpen) void dispatch(fetchRecommendedDownloads(pageSize));
  }, [dispatch, isOpen, pageSize]);
  return isFetching;
}

const useIsEnabled = () => useAppSelector(selectorIsRemoteConfigInit) && Boolean(isVideoDownloadEnabled());

/** Two series worth taking along. Reads on until it has them. */
export function useRecommendedDownloads() {
  const isEnabled = useIsEnabled();
  const isOnline = useAppSelector(selectorNetworkAvailable);
  const pool = useAppSelector(selectorRecommendedDownloadsPool);
  const everDownloaded = useAppSelector(selectorEverFullyDownloadedSeriesIds);
  const held = useAppSelector(selectorDownloadSeries);
  const recommended = filterRecommendedSeries(pool, {
    excludedIds: new Set([...everDownloaded, ...Object.keys(held)]),
    removeContentIds: getRemoveContentData(),
  }).slice(0, SHOWN_COUNT);
  // Counted after filtering: a pool of 6 with 5 excluded leaves 1, less than 2, so another page is
  // due.
  const isShort = recommended.length < SHOWN_COUNT;
  const isFetching = useNextPage(isEnabled && isOnline && isShort, PAGE_SIZE);
  return {recommended, isLoading: isFetching && isShort};
}

/** Has suggestions ready before a viewer without downloads asks for them. */
export function useWarmRecommendedDownloads() {
  const isEnabled = useIsEnabled();
  const isDue = useAppSelector(
    state =>
      selectorIsAllServicesInitialized(state) &&
      selectorIsSplashScreenHidden(state) &&
      selectorOnboardingFinished(state) &&
      selectorNetworkAvailable(state) &&
      !selectorHasAnyDownloads(state) &&
      selectorRecommendedDownloadsPool(state).length === 0,
  );
  // Being due ends with the first series in the pool, even one that the filter would drop.
  useNextPage(isEnabled && isDue, WARM_PAGE_SIZE);
}
