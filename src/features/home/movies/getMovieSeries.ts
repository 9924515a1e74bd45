import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';
import {releasedFor} from '#/features/catalogue/series/readSeries';
import {getMovieSeriesRequest} from '#/state/home/mainScreenRequests';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {readLikesPage} from '../exclusives/readLikesPage';

export const getMovieSeries = createRequest(
  getMovieSeriesRequest,
  (asked, {getState}) => {
    const state = getState();
    return readLikesPage(
      asked,
      [{fieldPath: 'seriesType', opStr: '==', value: 'Movie'}, releasedFor(state)],
      selectorLanguage(state),
    );
  },
  {errorId: ErrorIds.mainScreenFetchMovieSeriesFailed, retries: false},
);
