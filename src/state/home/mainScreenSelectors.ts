import {createSelector} from '@reduxjs/toolkit';

import {type RootState} from '#/core/store/RootState';
import {localizeSeries} from '#/state/catalogue/localizeSeries';

import {SECTION_IDS} from './sectionIds';
import {isTopChartSection} from './topChart';

export const selectorHomeScreenId = (state: RootState) => state.MainScreen.mainScreenId;
export const selectorHomeScreenLang = (state: RootState) => state.MainScreen.lang;
export const selectorHomeScreenViewerLanguage = (state: RootState) => state.MainScreen.viewerLanguage;
export const selectorHomeScreenUpdatedAt = (state: RootState) => state.MainScreen.updatedAt;
export const selectorHomeScreenLoading = (state: RootState) => state.MainScreen.isLoading;
export const selectorMainScreenCacheKey = (state: RootState) => state.MainScreen.mainScreenCacheKey;

export const selectorHomeScreenSectionsData = (state: RootState) => state.MainScreen.sectionsData;
export const selectorAllSectionItems = (state: RootState) => state.MainScreen.sectionItems;
export const selectorHomeScreenItemsBySectionId = (state: RootState, sectionDataId: string) =>
  state.MainScreen.sectionItems[sectionDataId];
export const selectorSectionItemsFailedAttempts = (state: RootState, sectionDataId: string) =>
  state.MainScreen.sectionItemsFailedAttempts[sectionDataId] ?? 0;
/** The section needs its first page and nobody has asked for it. */
export function selectorIsSectionItemsRequestDue(state: RootState, sectionDataId: string) {
  const {isLoading, isOutdated, data} = state.MainScreen.sectionItems[sectionDataId] ?? {};
  return !isLoading && (isOutdated || !data);
}

export const selectorNewSeries = (state: RootState) => state.MainScreen.newSeries;
export const selectorIsNewSeriesById = (state: RootState, seriesId: string) =>
  state.MainScreen.newSeriesIds.includes(seriesId);
export const selectorIsTrendingSeriesById = (state: RootState, seriesId: string) =>
  state.MainScreen.sectionItems[SECTION_IDS.popularNow]?.data?.some(({videoId}) => videoId === seriesId) ??
  false;
export const selectorGoldExclusiveSeries = (state: RootState) => state.MainScreen.goldExclusiveSeries;
export const selectorComingSoonSeries = (state: RootState) => state.MainScreen.comingSoonSeries;
/** What Home already shows as new isn't still to come. */
export const selectListedComingSoonSeries = createSelector(
  selectorComingSoonSeries,
  (state: RootState) => selectorHomeScreenItemsBySectionId(state, SECTION_IDS.newReleases)?.data,
  (series, newItems = []) => {
    const newIds = new Set(newItems.map(({videoId}) => videoId));
    return series.filter(({videoId}) => !newIds.has(videoId));
  },
);
export const selectorEarlyAccessComingSoonSeries = createSelector(selectorComingSoonSeries, series =>
  series.filter(({isPrePremiere}) => isPrePremiere),
);
export const selectorProdReleasedSeries = createSelector(
  (state: RootState) => state.MainScreen.releasedSeries,
  series => series.filter(({status}) => status === 'prod'),
);
export const selectorMarketingSeries = (state: RootState) => state.MainScreen.marketingSeries;

export const selectorLocalizedTopChartByPeriod = createSelector(
  (state: RootState) => state.MainScreen.topChartByPeriod,
  (state: RootState) => state.Language.language,
  (charts, language) => {
    if (!charts) return null;
    const localize = (chart: typeof charts.weekly) => chart.map(entry => localizeSeries(entry, language));
    return {
      weekly: localize(charts.weekly),
      monthly: localize(charts.monthly),
      yearly: localize(charts.yearly),
    };
  },
);

/** The series' place, from 1, in the home document's first chart. */
export function selectorMainScreenTopChartRank({MainScreen}: RootState, seriesId?: string) {
  const chart = MainScreen.sectionsData.find(isTopChartSection);
  const items = chart && MainScreen.sectionItems[chart.sectionDataId]?.data;
  const index = seriesId ? (items?.findIndex(({videoId}) => videoId === seriesId) ?? -1) : -1;
  return index < 0 ? null : index + 1;
}

export const selectorExclusiveSeries = (state: RootState) => state.MainScreen.exclusiveSeries;
export const selectorExclusiveSeriesLoading = (state: RootState) => state.MainScreen.exclusiveSeriesLoading;
export const selectorMovieSeries = (state: RootState) => state.MainScreen.movieSeries;
export const selectorMovieSeriesLoading = (state: RootState) => state.MainScreen.movieSeriesLoading;

export const selectorBannerVideoMuted = (state: RootState) => state.MainScreen.isBannerVideoMuted;
export const selectorIsHomeEndBtnAnalyticsEventShown = (state: RootState) =>
  state.MainScreen.isHomeEndBtnAnalyticsEventShown;
export const selectorAbcSessionShuffledAt = (state: RootState) => state.MainScreen.abcSessionShuffledAt;
export const selectorAbcPopularNowPreReleaseSeriesId = (state: RootState) =>
  state.MainScreen.abcPopularNowPreReleaseSeriesId;

export const selectorAiCarouselSeries = (state: RootState) => state.MainScreen.aiCarouselSeries;
export const selectorAiPopularSeries = (state: RootState) => state.MainScreen.aiPopularSeries;
export const selectorAiMainScreenSeries = createSelector(
  selectorAiCarouselSeries,
  selectorAiPopularSeries,
  (carousel, popular) => [...carousel, ...popular],
);
export const selectorAiMainScreenLoading = (state: RootState) => state.MainScreen.aiMainScreenLoading;
export const selectorAiMainScreenError = (state: RootState) => state.MainScreen.aiMainScreenError;
export const selectorAiMainScreenAttributionToken = (state: RootState) =>
  state.MainScreen.aiMainScreenAttributionToken;
export const selectorIsAiMainScreenCacheFreshForLanguage = ({App, MainScreen}: RootState, language: string) =>
  MainScreen.aiMainScreenFetchedLanguage === language &&
  MainScreen.aiMainScreenFetchedSession === App.aiRecsSession;
export function selectorIsAiMainScreenRefetchDueAfterFinish({MainScreen, RecommendedSeries}: RootState) {
  const {lastCompletedSeriesId} = RecommendedSeries;
  return Boolean(lastCompletedSeriesId) && lastCompletedSeriesId !== MainScreen.aiMainScreenCompletedSeriesId;
}
