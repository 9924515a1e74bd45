import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';
import {getMovieSeriesRequest} from '#/state/home/mainScreenRequests';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorIncludeStageSeries} from '#/state/qa/cheatsSelectors';

import {readLikesPage} from '../exclusives/readLikesPage';

export const getMovieSeries = createRequest(
  getMovieSeriesRequest,
  (asked, {getState}) => {
    const state = getState();
    const statuses = selectorIncludeStageSeries(state) ? ['prod', 'stage'] : ['prod'];
    return readLikesPage(
      asked,
      [
        {fieldPath: 'seriesType', opStr: '==', value: 'Movie'},
        {fieldPath: 'status', opStr: 'in', value: statuses},
      ],
      selectorLanguage(state),
    );
  },
  {errorId: ErrorIds.mainScreenFetchMovieSeriesFailed, retries: false},
);
