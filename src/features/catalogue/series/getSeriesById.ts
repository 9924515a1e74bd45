import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {getLocalizationDocIds} from '#/core/documents/getLocalizationDocIds';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createRequest} from '#/core/store/createRequest';
import {localizeSeries} from '#/state/catalogue/localizeSeries';
import {getSeriesByIdRequest} from '#/state/catalogue/seriesRequests';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';

/** From the cache when it holds the series. */
export const getSeriesById = createRequest(
  getSeriesByIdRequest,
  async ({seriesId}, {getState}) => {
    const held = selectorSeriesById(getState(), seriesId);
    if (held) return held;
    const language = selectorLanguage(getState());
    const languages = getLocalizationDocIds(language);
    const series = await FirestoreService.getDocumentById<SeriesRecord>(
      'series',
      seriesId,
      'localization',
      languages,
    );
    return series && localizeSeries(series, language);
  },
  {errorId: ErrorIds.seriesFetchSeriesByIdFailed, retries: true, asksAgain: true},
);
