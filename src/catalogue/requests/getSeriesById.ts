import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {getLocalizationDocIds} from '#/core/documents/getLocalizationDocIds';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {selectorLanguage} from '#/core/state/languageSelectors';
import {createRequest} from '#/core/store/createRequest';

import {getSeriesByIdRequest} from '../state/seriesRequests';
import {selectorSeriesById} from '../state/seriesSelectors';

export const getSeriesById = createRequest(
  getSeriesByIdRequest,
  ({seriesId}, {getState}) => {
    const state = getState();
    return (
      selectorSeriesById(state, seriesId) ??
      FirestoreService.getDocumentById<SeriesRecord>(
        'series',
        seriesId,
        'localization',
        getLocalizationDocIds(selectorLanguage(state)),
      )
    );
  },
  {errorId: ErrorIds.seriesFetchSeriesByIdFailed},
);
