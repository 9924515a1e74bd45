import {EListType} from '#/core/constants/enumerations/EListType';
import {useAppSelector, useAppStore} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {type PagedList, usePagedList} from '#/features/catalogue/loading/usePagedList';

import {getSectionsData} from './getSectionsData';
import {SECTION_PAGE_SIZE} from './sectionPages';
import {useSectionItemsRequest} from './useSectionItemsRequest';

type HeadersCursor = {mainScreenId: string; page: number};

/** By the pages read, not by the headers held: those may have become fewer since they were counted. */
export const selectHasMoreHeaders = ({MainScreen}: RootState) =>
  (MainScreen.sectionsDataPage + 1) * SECTION_PAGE_SIZE < MainScreen.sectionsTotalCount;

const headers: PagedList<HeadersCursor> = {
  name: 'headers',
  selectCursor(state) {
    const {mainScreenId, isLoading, sectionsDataLoading, sectionsDataPage} = state.MainScreen;
    const isReady = mainScreenId && !isLoading && !sectionsDataLoading && selectHasMoreHeaders(state);
    return isReady ? {mainScreenId, page: sectionsDataPage + 1} : undefined;
  },
  // There is always a cursor: the first page comes with the document.
  request: cursor => getSectionsData(cursor!),
};

const selectVerticalSectionId = ({MainScreen}: RootState) =>
  MainScreen.sectionsData.find(({sectionType}) => sectionType === EListType.LIST_VERTICAL)?.sectionDataId ??
  '';

/** Gives what loads more of Home: first all its sections, then the cards of the vertical one. */
export function useHomePages() {
  const store = useAppStore();
  const fetchHeaders = usePagedList(headers);
  const fetchVerticalItems = useSectionItemsRequest(useAppSelector(selectVerticalSectionId));
  return () => (selectHasMoreHeaders(store.getState()) ? fetchHeaders() : fetchVerticalItems());
}
