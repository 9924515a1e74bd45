import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {getLocalizationDocIds} from '#/core/documents/getLocalizationDocIds';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {selectorLanguage} from '#/core/state/languageSelectors';
import {createRequest} from '#/core/store/createRequest';

import {getSeriesByIdRequest} from '../state/seriesRequests';
import {selectorSeriesById} from '../state/seriesSelectors';

/** From the cache when it holds the series. */
export const getSeriesById = createRequest(
  getSeriesByIdRequest,
  ({seriesId}, {getState}) =>
    selectorSeriesById(getState(), seriesId) ??
    FirestoreService.getDocumentById<SeriesRecord>(
      'series',
      seriesId,
      'localization',
      getLocalizationDocIds(selectorLanguage(getState())),
    ),
  {errorId: ErrorIds.seriesFetchSeriesByIdFailed},
);
