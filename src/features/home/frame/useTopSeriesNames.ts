import {createSelector} from '@reduxjs/toolkit';

import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {
  selectorHomeScreenItemsBySectionId,
  selectorLocalizedTopChartByPeriod,
} from '#/state/home/mainScreenSelectors';

const selectNames = createSelector(
  (state: RootState) => selectorHomeScreenItemsBySectionId(state, 'trending')?.data,
  selectorLocalizedTopChartByPeriod,
  (trending, charts) => (trending?.length ? trending : (charts?.weekly ?? [])).map(({name}) => name),
);

/** What many watch now, as hints of what to search for. */
export const useTopSeriesNames = () => useAppSelector(selectNames);
