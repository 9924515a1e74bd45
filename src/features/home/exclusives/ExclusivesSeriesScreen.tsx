import {useAppSelector} from '#/core/store/hooks';
import {selectorExclusiveSeries, selectorExclusiveSeriesLoading} from '#/state/home/mainScreenSelectors';

import {SubTabScreen} from '../frame/SubTabScreen';
import {ExclusivesHeader} from './ExclusivesHeader';
import {ExclusivesSeriesGrid} from './ExclusivesSeriesGrid';
import {useExclusiveSeriesPages} from './useLikesPages';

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
