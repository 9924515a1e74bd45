/*
 * Shows the exclusive series as a grid below their header, with the list and loading state from
 * the store; reaching the end calls the pager.
 */
import {useAppSelector} from '#/core/store/hooks';

import {SubTabScreen} from '../../components/subTabs/SubTabScreen';
import {useExclusiveSeriesPages} from '../../hooks/data/useLikesPages';
import {selectorExclusiveSeries, selectorExclusiveSeriesLoading} from '../../state/mainScreenSelectors';
import {ExclusivesHeader} from './ExclusivesHeader';
import {ExclusivesSeriesGrid} from './ExclusivesSeriesGrid';

/**
 * Names both the sub tab and the place handed to the grid, so the two stay equal.
 */
const PLACE = 'sub_exclusives';

/** The series that only this app has, best liked first. */
export const ExclusivesSeriesScreen = () => (
  <SubTabScreen name={PLACE}>
    <ExclusivesSeriesGrid
      list={useAppSelector(selectorExclusiveSeries)}
      isLoading={useAppSelector(selectorExclusiveSeriesLoading)}
      place={PLACE}
      header={<ExclusivesHeader />}
      onEndReached={useExclusiveSeriesPages()}
    />
  </SubTabScreen>
);
