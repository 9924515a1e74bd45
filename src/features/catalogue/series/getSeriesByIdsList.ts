import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {getLocalizationDocIds} from '#/core/documents/getLocalizationDocIds';
import {chunksOf} from '#/core/lists/chunksOf';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createRequest} from '#/core/store/createRequest';
import {documentId} from '#/platform/documents/DocumentDatabase';
import {localizeSeries} from '#/state/catalogue/localizeSeries';
import {getSeriesByIdsListRequest} from '#/state/catalogue/seriesRequests';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';

/** Reads the series that the cache lacks; ids without a document yield nothing. */
export const getSeriesByIdsList = createRequest(
  getSeriesByIdsListRequest,
  async ({seriesIds, refresh}, {getState}) => {
    const state = getState();
    const missing = refresh ? seriesIds : seriesIds.filter(id => !selectorSeriesById(state, id));
    const language = selectorLanguage(state);
    const languages = getLocalizationDocIds(language);
    const chunks = await Promise.all(
      chunksOf(missing, AppConstants.FIRESTORE_MAX_ELEMENTS_PER_REQUEST).map(ids =>
        FirestoreService.getDocumentsByIds<SeriesRecord>(
          'series',
          [{fieldPath: documentId, opStr: 'in', value: ids}],
          'localization',
          languages,
        ),
      ),
    );
    return chunks.flat().map(series => localizeSeries(series, language));
  },
  {errorId: ErrorIds.seriesFetchSeriesByIdsListFailed, retries: true},
);
