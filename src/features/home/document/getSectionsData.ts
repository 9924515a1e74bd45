/*
 * Reads the section headers of a home document page by page, in ascending order. The request goes
 * on after the last header in the store, while getMainScreen.ts calls readSectionsData without a
 * start to get the first page.
 */
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type SectionData} from '#/core/records/SectionData';
import {createRequest} from '#/core/store/createRequest';
import {documentDatabase} from '#/platform/services';
import {getSectionsDataRequest} from '#/state/home/mainScreenRequests';
import {selectorHomeScreenSectionsData} from '#/state/home/mainScreenSelectors';

import {SECTION_PAGE_SIZE} from './sectionPages';

/** The headers that follow the ones held. */
export const getSectionsData = createRequest(
  getSectionsDataRequest,
  async ({mainScreenId, page}, {getState}) => {
    // With no headers held this is undefined and the first page is read. The page number is only
    // handed back; it does not move the query.
    const lastOrder = selectorHomeScreenSectionsData(getState()).at(-1)?.order;
    return {fetchedPage: page, data: await readSectionsData(mainScreenId, SECTION_PAGE_SIZE, lastOrder)};
  },
  {
    errorId: ErrorIds.mainScreenFetchSectionDataFailed,
    rejection: 'Error fetching section data',
    retries: false,
  },
);

export async function readSectionsData(mainScreenId: string, limit: number, afterOrder?: number) {
  const sections = documentDatabase.collection(`mainScreen/${mainScreenId}/sectionsData`).orderBy('order');
  // Compared with undefined, so that an order of 0 is still a place to go on from.
  const page = afterOrder === undefined ? sections : sections.startAfter(afterOrder);
  const {docs} = await FirestoreService.getFromServer(page.limit(limit));
  return docs.flatMap((document): SectionData[] => {
    const section = FirestoreService.readFields<SectionData>(document);
    // A document without readable fields is left out, so a page can be shorter than its limit.
    if (!section) return [];
    const {sectionDataId, originalTitle, title, sectionType, order} = section;
    return [{sectionDataId, originalTitle, title, sectionType, order}];
  });
}
