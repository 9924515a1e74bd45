import {AppConstants} from '#/core/constants/AppConstants';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {getLocalizationDocIds} from '#/core/documents/getLocalizationDocIds';
import {chunksOf} from '#/core/lists/chunksOf';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {documentId} from '#/platform/documents/DocumentDatabase';
import {localizeSeries} from '#/state/catalogue/localizeSeries';

/** In the language. Ids without a document yield nothing. */
export async function readSeriesByIds(ids: readonly string[], language: string) {
  const chunks = await Promise.all(
    chunksOf(ids, AppConstants.FIRESTORE_MAX_ELEMENTS_PER_REQUEST).map(value =>
      FirestoreService.getDocumentsByIds<SeriesRecord>(
        'series',
        [{fieldPath: documentId, opStr: 'in', value}],
        'localization',
        getLocalizationDocIds(language),
      ),
    ),
  );
  return chunks.flat().map(series => localizeSeries(series, language));
}
