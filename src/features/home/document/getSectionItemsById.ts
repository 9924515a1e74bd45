/*
 * Reads one page of a section's cards, sorted by their order field. The request takes the home
 * document's id and the place where the last page ended from the store and leaves the query to
 * readSectionItems, which getMainScreen.ts also calls directly for first pages. Since each page
 * starts after the lastDocOrder of the one before, the pages of a section must be read one after
 * the other.
 */
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {number} from '#/core/documents/Shape';
import {type SectionItem} from '#/core/records/SectionItem';
import {createRequest} from '#/core/store/createRequest';
import {withoutRemovedSeries} from '#/features/catalogue/series/withoutRemovedSeries';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {documentDatabase} from '#/platform/services';
import {getSectionItemsByIdRequest, type SectionItemsPage} from '#/state/home/mainScreenRequests';
import {selectorHomeScreenId, selectorHomeScreenItemsBySectionId} from '#/state/home/mainScreenSelectors';

type Asked = {sectionDataId: string; page: number; limit: number};

/** A page of a section's cards; the first one also counts them. */
export const getSectionItemsById = createRequest(
  getSectionItemsByIdRequest,
  async (asked, {getState}) => {
    const {sectionDataId, page} = asked;
    const state = getState();
    const mainScreenId = selectorHomeScreenId(state);
    const nothing = {sectionDataId, page: 0, totalCount: 0, currentSize: 0, data: [], lastDocOrder: null};
    // Without a home document there is no path to read from, so an empty page is the answer, not
    // an error.
    if (!mainScreenId) return nothing;
    const lastOrder = selectorHomeScreenItemsBySectionId(state, sectionDataId)?.lastDocOrder;
    try {
      // Page 0 ignores the place held, so that a reload begins at the top.
      return await readSectionItems(mainScreenId, asked, page === 0 ? null : lastOrder);
    } catch (error) {
      crashReporter.log(`section_items_failed id=${sectionDataId} page=${page}`);
      // Thrown on, so that the request still ends as failed.
      throw error;
    }
  },
  {
    errorId: ErrorIds.mainScreenFetchSectionItemsFailed,
    rejection: 'Error fetching section data',
    retries: false,
  },
);

export async function readSectionItems(
  mainScreenId: string,
  {sectionDataId, page, limit}: Asked,
  lastOrder?: number | null,
): Promise<SectionItemsPage> {
  // The count uses this query, before any start or limit, and so covers the whole section.
  const all = documentDatabase
    .collection(`mainScreen/${mainScreenId}/sectionsData/${sectionDataId}/data`)
    .where('isRemoveContentApp', '==', false);
  const ordered = all.orderBy('order');
  // 0 is a place like any other.
  const rest = typeof lastOrder === 'number' ? ordered.startAfter(lastOrder) : ordered;
  const [{docs}, totalCount] = await Promise.all([
    FirestoreService.getFromServer(rest.limit(limit)),
    page === 0 ? all.count() : null,
  ]);
  const items = docs.flatMap(document => FirestoreService.readFields<SectionItem>(document) ?? []);
  // currentSize and lastDocOrder go by the documents read, not by the cards left: 20 documents
  // with 2 series removed give a currentSize of 20 and 18 cards.
  return {
    sectionDataId,
    page,
    totalCount,
    currentSize: docs.length,
    data: withoutRemovedSeries(items),
    lastDocOrder: number(docs.at(-1)?.data().order) ?? null,
  };
}
