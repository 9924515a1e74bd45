import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';
import {getSeriesByIdsListRequest} from '#/state/catalogue/seriesRequests';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {readSeriesByIds} from './readSeriesByIds';

/** Reads the series that the cache lacks. */
export const getSeriesByIdsList = createRequest(
  getSeriesByIdsListRequest,
  ({seriesIds, refresh}, {getState}) => {
    const state = getState();
    const missing = refresh ? seriesIds : seriesIds.filter(id => !selectorSeriesById(state, id));
    return readSeriesByIds(missing, selectorLanguage(state));
  },
  {errorId: ErrorIds.seriesFetchSeriesByIdsListFailed, retries: true},
);
