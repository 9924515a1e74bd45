/*
 * Turns the service's carousel and popular series into section items, leaving out removed ones.
 * The cache key is an input that the combining function doesn't use: its change makes the memoized
 * result be computed again although the series themselves are the same. Otherwise both selectors
 * return the same array.
 */
import {createSelector} from '@reduxjs/toolkit';

import {type AiSeriesCard} from '#/core/records/AiMainScreenResult';
import {type RootState} from '#/core/store/RootState';
import {withoutRemovedSeries} from '#/features/catalogue/series/withoutRemovedSeries';
import {aiSeriesToSectionItems} from '#/features/library/recommendations/aiSeriesToSectionItems';
import {
  selectorAiCarouselSeries,
  selectorAiPopularSeries,
  selectorMainScreenCacheKey,
} from '#/state/home/mainScreenSelectors';

/** The service's picks stay for a session. Home's key changes when the configuration withdraws a series. */
const createPicksSelector = (selectSeries: (state: RootState) => AiSeriesCard[]) =>
  createSelector(selectSeries, selectorMainScreenCacheKey, series =>
    aiSeriesToSectionItems(withoutRemovedSeries(series)),
  );

export const selectBannerPicks = createPicksSelector(selectorAiCarouselSeries);
export const selectPopularPicks = createPicksSelector(selectorAiPopularSeries);
