import {EListType} from '#/core/constants/enumerations/EListType';
import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';

import {HomeDiscoverSeriesBlock} from './HomeDiscoverSeriesBlock';
import {SectionsSkeleton} from './SectionsSkeleton';

/** All sections are there, and all cards of the vertical one. */
function selectIsComplete({MainScreen: {sectionsData, sectionsTotalCount, sectionItems}}: RootState) {
  if (sectionsData.length < sectionsTotalCount) return false;
  const vertical = sectionsData.find(({sectionType}) => sectionType === EListType.LIST_VERTICAL);
  const items = vertical && sectionItems[vertical.sectionDataId];
  return !vertical || (items?.currentSize ?? 0) >= (items?.totalCount ?? 1);
}

export function PopularListFooter() {
  const isComplete = useAppSelector(selectIsComplete);
  const isOnline = useAppSelector(selectorNetworkAvailable);
  return isComplete || !isOnline ? <HomeDiscoverSeriesBlock /> : <SectionsSkeleton />;
}
