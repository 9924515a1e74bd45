/*
 * Requests one page of exclusive series with more than 10,000 likes, in the store's language,
 * through readLikesPage.
 */
import {createRequest} from '#/core/store/createRequest';
import {getExclusiveSeriesRequest} from '#/state/home/mainScreenRequests';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {readLikesPage} from './readLikesPage';

const MIN_LIKES = 10_000;

export const getExclusiveSeries = createRequest(
  getExclusiveSeriesRequest,
  async (asked, {getState}) => {
    const page = await readLikesPage(
      asked,
      [
        {fieldPath: 'isExclusive', opStr: '==', value: true},
        {fieldPath: 'likes', opStr: '>', value: MIN_LIKES},
      ],
      selectorLanguage(getState()),
    );
    // Filtered after the read, so a page may hold fewer series than were read, or none, while
    // currentCountUnfiltered stays as it was.
    return {...page, data: page.data.filter(({status}) => status === 'prod')};
  },
  {retries: false},
);
