/*
 * Builds search filters from the caller's options and the stage setting in the store. The selector
 * returns a function, which is made anew when that setting or the main screen's key changes; the
 * key only serves to bring about that change.
 */
import {createSelector} from '@reduxjs/toolkit';

import {useAppSelector} from '#/core/store/hooks';
import {buildSearchFilters} from '#/features/catalogue/search/searchIndex';
import {selectorMainScreenCacheKey} from '#/state/home/mainScreenSelectors';
import {selectorIncludeStageSeries} from '#/state/qa/cheatsSelectors';

type Options = Omit<Parameters<typeof buildSearchFilters>[0], 'includesStage'>;

/** Home's key changes when the configuration withdraws a series. */
const selectBuild = createSelector(
  selectorMainScreenCacheKey,
  selectorIncludeStageSeries,
  (_, includesStage) => (options: Options) => buildSearchFilters({...options, includesStage}),
);

export const useSearchFilters = (options: Options) => useAppSelector(selectBuild)(options);
