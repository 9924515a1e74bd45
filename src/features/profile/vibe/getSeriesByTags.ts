import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';
import {readPopularSeries} from '#/features/catalogue/series/readPopularSeries';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {getSeriesByTagsRequest} from '#/state/profile/profileRequests';

const SERIES_PER_TAB = 10;

/** The best liked series of a find-your-vibe tab. */
export const getSeriesByTags = createRequest(
  getSeriesByTagsRequest,
  async ({tabId, tagIds}, {getState}) => ({
    tabId,
    series: await readPopularSeries(selectorLanguage(getState()), SERIES_PER_TAB, [
      {fieldPath: 'tags', opStr: 'array-contains-any', value: tagIds},
    ]),
  }),
  {errorId: ErrorIds.profileFetchSeriesByTagsFailed, retries: false},
);
