/*
 * Loads a home document together with its first section headers and the count of all its sections,
 * and logs that it was loaded.
 */
import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getMainScreenCacheKey} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {createRequest} from '#/core/store/createRequest';
import {documentDatabase} from '#/platform/services';

import {SECTION_PAGE_SIZE} from '../rules/sectionPages';
import {getMainScreenRequest} from '../state/mainScreenRequests';
import {readSectionsData} from './getSectionsData';

/** The home document with the headers of its first sections. */
export const getMainScreen = createRequest(
  getMainScreenRequest,
  async mainScreenId => {
    const document = documentDatabase.doc(`mainScreen/${mainScreenId}`);
    // A function, so that a second call makes a new query.
    const countSections = () => document.collection('sectionsData').count();
    // All three run side by side. A failed count becomes null here, as it would otherwise reject
    // the whole load at once.
    const [snapshot, sectionsData, firstCount] = await Promise.all([
      FirestoreService.getFromServer(document),
      readSectionsData(mainScreenId, SECTION_PAGE_SIZE),
      countSections().catch(() => null),
    ]);
    // Only null leads to a second try; a count of 0 stands. If the second try fails too, the
    // request fails.
    const sectionsTotalCount = firstCount ?? (await countSections());
    // Stands before the event, so that a failed load isn't logged as loaded.
    if (!snapshot.exists) throw new Error('Main screen not found!');

    const lang = String(snapshot.data()?.lang ?? '');
    AnalyticsModule.getInstance().logEvent('home_screen_loaded', {
      main_screen_id: mainScreenId,
      lang,
      sections_total_count: String(sectionsTotalCount),
    });
    return {
      mainScreenCacheKey: getMainScreenCacheKey(),
      mainScreenId,
      lang,
      sectionsTotalCount,
      sectionsData,
    };
  },
  {errorId: ErrorIds.mainScreenFetchMainScreenByIdFailed, rejection: 'Error fetching home screen data'},
);
