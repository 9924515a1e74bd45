/*
 * Reads one home document from the server together with the first page of its section headers, the
 * number of all its sections and the cards of some of them, and returns this as one result. The
 * first three reads run side by side; the cards wait for the headers, which say which sections to
 * ask for. What the store holds at that moment decides whose cards are read.
 */
import {logForViewer} from '#/analytics/logForViewer';
import {getHomeContentKey} from '#/analytics/remoteConfig/getHomeContentKey';
import {EListType} from '#/core/constants/enumerations/EListType';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type SectionData} from '#/core/records/SectionData';
import {createRequest} from '#/core/store/createRequest';
import {type RootState} from '#/core/store/RootState';
import {documentDatabase} from '#/platform/services';
import {getMainScreenRequest} from '#/state/home/mainScreenRequests';
import {selectorHomeScreenId, selectorHomeScreenItemsBySectionId} from '#/state/home/mainScreenSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {readSectionItems} from './getSectionItemsById';
import {readSectionsData} from './getSectionsData';
import {HERO_PAGE_SIZE, ROW_PAGE_SIZE, SECTION_PAGE_SIZE} from './sectionPages';

const SECTIONS_IN_VIEW = 3;

/** The home document with the headers of its first sections. */
export const getMainScreen = createRequest(
  getMainScreenRequest,
  async (mainScreenId, {getState}) => {
    // Read before the first wait, so the result names the language the request began with, even if
    // the viewer changes it meanwhile.
    const viewerLanguage = selectorLanguage(getState());
    const document = documentDatabase.doc(`mainScreen/${mainScreenId}`);
    // A function, because the count may be asked for twice.
    const countSections = () => document.collection('sectionsData').count();
    const [snapshot, sectionsData, firstCount] = await Promise.all([
      FirestoreService.getFromServer(document),
      readSectionsData(mainScreenId, SECTION_PAGE_SIZE),
      countSections().catch(() => null),
    ]);
    // A first count that failed is tried once more; if this one fails too, so does the whole
    // request. A count of 0 is kept, as ?? replaces only null and undefined.
    const sectionsTotalCount = firstCount ?? (await countSections());
    if (!snapshot.exists) throw new Error('Main screen not found!');

    // The state is taken anew after the reads, so that cards which arrived meanwhile are not
    // fetched again.
    const newSections = await readNewSections(mainScreenId, sectionsData, getState());

    const lang = FirestoreService.readFields<{lang?: string}>(snapshot)?.lang ?? '';
    void logForViewer('home_screen_loaded', {
      main_screen_id: mainScreenId,
      lang,
      sections_total_count: String(sectionsTotalCount),
    });
    return {
      mainScreenCacheKey: getHomeContentKey(),
      mainScreenId,
      lang,
      viewerLanguage,
      sectionsTotalCount,
      sectionsData,
      newSections,
    };
  },
  {
    errorId: ErrorIds.mainScreenFetchMainScreenByIdFailed,
    rejection: 'Error fetching home screen data',
    retries: false,
  },
);

/**
 * The first Home is drawn at once with what is in view; one on the screen changes when all its rows have cards.
 * Sections that fail are asked for again once it is there.
 */
async function readNewSections(mainScreenId: string, sections: SectionData[], state: RootState) {
  // An empty list of cards counts as held; only a section without data is missing.
  const missing = selectorHomeScreenId(state)
    ? sections.filter(({sectionDataId}) => !selectorHomeScreenItemsBySectionId(state, sectionDataId)?.data)
    : sections.slice(0, SECTIONS_IN_VIEW);
  // A section that fails gives an empty list, which flat() drops, so it cannot fail the document.
  const pages = await Promise.all(
    missing.map(({sectionDataId, sectionType}) =>
      readSectionItems(mainScreenId, {
        sectionDataId,
        page: 0,
        limit: sectionType === EListType.BANNER ? HERO_PAGE_SIZE : ROW_PAGE_SIZE,
      }).catch(() => []),
    ),
  );
  return pages.flat();
}
