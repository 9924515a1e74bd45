/*
 * Shows the exclusive series as a grid inside the exclusives sub-tab. The rows, the total and the
 * loading flag come from the store, while useExclusiveSeriesPages gives the grid what it calls at
 * its end to load more. Nothing is kept here, so a page appears once the store holds it.
 */
import {useAppSelector} from '#/core/store/hooks';
import {SeriesGrid} from '#/features/catalogue/grid/SeriesGrid';
import {useCoverColumns} from '#/features/catalogue/grid/useCoverColumns';
import {selectorExclusiveSeries, selectorExclusiveSeriesLoading} from '#/state/home/mainScreenSelectors';
import {buildSectionPrefix} from '#/ui/format/testIds';
import {EBadgeSurface} from '#/ui/media/badgeRules';

import {SubTabScreen} from '../frame/SubTabScreen';
import {ExclusivesHeader} from './ExclusivesHeader';
import {ExclusivesSeriesBlock} from './ExclusivesSeriesBlock';
import {ExclusivesSeriesSkeleton} from './ExclusivesSeriesSkeleton';
import {useExclusiveSeriesPages} from './useLikesPages';

const COLUMNS = {compact: 3, medium: 4, expanded: 5, large: 7};
/**
 * Serves as the frame's test ID, as the id and place of its analytics event, and as the grid's
 * place and section, so a new value changes them together.
 */
const PLACE = 'sub_exclusives';

/** The series that only this app has, best liked first. */
export function ExclusivesSeriesScreen() {
  // May be absent; the grid then gets undefined for both the rows and the total.
  const list = useAppSelector(selectorExclusiveSeries);
  return (
    <SubTabScreen name={PLACE}>
      <SeriesGrid
        series={list?.data}
        totalCount={list?.totalCount}
        columns={useCoverColumns(COLUMNS)}
        renderCard={card => <ExclusivesSeriesBlock {...card} badgeSurface={EBadgeSurface.Exclusives} />}
        place={PLACE}
        section={PLACE}
        testIDPrefix={buildSectionPrefix(1)}
        header={<ExclusivesHeader />}
        placeholder={<ExclusivesSeriesSkeleton />}
        isLoadingMore={useAppSelector(selectorExclusiveSeriesLoading)}
        onEndReached={useExclusiveSeriesPages()}
      />
    </SubTabScreen>
  );
}
