/*
 * Loads a page of movie series in the viewer's language through `readLikesPage`.
 */
import {ErrorIds} from '#/core/constants/ErrorIds';
import {selectorLanguage} from '#/core/state/languageSelectors';
import {createRequest} from '#/core/store/createRequest';
import {selectorIncludeStageSeries} from '#/qa/state/cheatsSelectors';

import {getMovieSeriesRequest} from '../state/mainScreenRequests';
import {readLikesPage} from './readLikesPage';

export const getMovieSeries = createRequest(
  getMovieSeriesRequest,
  (asked, {getState}) => {
    const state = getState();
    // The 'in' filter takes a list, even for one status. Stage series come along only when the QA
    // setting includes them, which is read anew for each request.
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
  {errorId: ErrorIds.mainScreenFetchMovieSeriesFailed},
);
