import {getRemoveContentData} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {getLocalizationDocIds} from '#/core/documents/getLocalizationDocIds';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createRequest} from '#/core/store/createRequest';
import {localizeSeries} from '#/state/catalogue/localizeSeries';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {getSeriesByTagsRequest} from '#/state/profile/profileRequests';

const SERIES_PER_TAB = 10;

/** The best liked series of a find-your-vibe tab. */
export const getSeriesByTags = createRequest(
  getSeriesByTagsRequest,
  async ({tabId, tagIds}, {getState}) => {
    const language = selectorLanguage(getState());
    const found = await FirestoreService.getDocuments<SeriesRecord>(
      'series',
      [
        {fieldPath: 'tags', opStr: 'array-contains-any', value: tagIds},
        {fieldPath: 'isRemoveContentApp', opStr: '==', value: false},
        {fieldPath: 'status', opStr: '==', value: 'prod'},
      ],
      {fieldPath: 'likes', directionStr: 'desc'},
      SERIES_PER_TAB,
      'localization',
      getLocalizationDocIds(language),
    );
    const removed = getRemoveContentData();
    const shown = found.filter(({videoId}) => !removed.includes(videoId));
    return {tabId, series: shown.map(series => localizeSeries(series, language))};
  },
  {errorId: ErrorIds.profileFetchSeriesByTagsFailed},
);
