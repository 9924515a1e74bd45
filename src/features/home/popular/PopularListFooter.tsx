import {EListType} from '#/core/constants/enumerations/EListType';
import {useAppSelector} from '#/core/store/hooks';
import {getNextPage} from '#/core/store/pagedList';
import {type RootState} from '#/core/store/RootState';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';
import {
  selectorHomeScreenItemsBySectionId,
  selectorHomeScreenSectionsData,
} from '#/state/home/mainScreenSelectors';

import {selectHasMoreHeaders} from '../document/useHomePages';
import {HomeDiscoverSeriesBlock} from './HomeDiscoverSeriesBlock';
import {SectionsSkeleton} from './SectionsSkeleton';

/** All sections are read, and all cards of the vertical one. Some may have gone since they were counted. */
function selectIsComplete(state: RootState) {
  if (selectHasMoreHeaders(state)) return false;
  const vertical = selectorHomeScreenSectionsData(state).find(
    ({sectionType}) => sectionType === EListType.LIST_VERTICAL,
  );
  const items = vertical && selectorHomeScreenItemsBySectionId(state, vertical.sectionDataId);
  if (!vertical) return true;
  const {isLoading = true, currentSize = 0, totalCount, lastDocOrder: end} = items ?? {};
  return !isLoading && getNextPage({isLoading, totalCount, readCount: currentSize, end}) === undefined;
}

export function PopularListFooter() {
  const isComplete = useAppSelector(selectIsComplete);
  const isOnline = useAppSelector(selectorNetworkAvailable);
  return isComplete || !isOnline ? <HomeDiscoverSeriesBlock /> : <SectionsSkeleton />;
}
