import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {getLocalizationDocIds} from '#/core/documents/getLocalizationDocIds';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createRequest} from '#/core/store/createRequest';
import {getSeriesByIdRequest} from '#/state/catalogue/seriesRequests';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';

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
  {errorId: ErrorIds.seriesFetchSeriesByIdFailed, retries: true},
);
