import {getNextPage} from '#/core/store/pagedList';
import {usePagedList} from '#/features/catalogue/loading/usePagedList';
import {
  selectorHomeScreenId,
  selectorHomeScreenItemsBySectionId,
  selectorIsSectionItemsRequestDue,
} from '#/state/home/mainScreenSelectors';

import {getSectionItemsById} from './getSectionItemsById';
import {getSectionItemsPageSize} from './sectionPages';

/**
 * Loads the first cards of a section that has none; an empty id stands for no section. Gives what loads the next ones.
 */
export const useSectionItemsRequest = (sectionDataId: string, limit = getSectionItemsPageSize(0)) =>
  usePagedList<number>({
    name: `section ${sectionDataId}`,
    selectCursor(state) {
      if (!sectionDataId || !selectorHomeScreenId(state)) return undefined;
      if (selectorIsSectionItemsRequestDue(state, sectionDataId)) return null;
      const section = selectorHomeScreenItemsBySectionId(state, sectionDataId);
      const {isLoading = true, page = 0, currentSize = 0, totalCount = 0, lastDocOrder} = section ?? {};
      const end = typeof lastDocOrder === 'number' ? page + 1 : null;
      return getNextPage({isLoading, totalCount, readCount: currentSize, end});
    },
    request: page =>
      getSectionItemsById({
        sectionDataId,
        page: page ?? 0,
        limit: page === null ? limit : getSectionItemsPageSize(page),
      }),
  });
