import {createSelector} from '@reduxjs/toolkit';

import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {
  selectorHomeScreenItemsBySectionId,
  selectorLocalizedTopChartByPeriod,
} from '#/state/home/mainScreenSelectors';
import {SECTION_IDS} from '#/state/home/sectionIds';

const selectNames = createSelector(
  (state: RootState) => selectorHomeScreenItemsBySectionId(state, SECTION_IDS.popularNow)?.data,
  selectorLocalizedTopChartByPeriod,
  (trending, charts) => (trending?.length ? trending : (charts?.weekly ?? [])).map(({name}) => name),
);

/** What many watch now, as hints of what to search for. */
export const useTopSeriesNames = () => useAppSelector(selectNames);
