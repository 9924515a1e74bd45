import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';
import {withoutRemovedIds} from '#/features/catalogue/series/withoutRemovedIds';
import {getRecommendedSeriesRequest} from '#/state/library/recommendedSeriesRequests';

import {askRecommendationFunction, shuffleWhereConfigured} from './askRecommendationFunction';
import {readCandidates} from './readCandidates';
import {sortLike} from './sortLike';

/** Turns candidates into series to offer, in their order. The function knows no AI series: those are read directly. */
export const getRecommendedSeries = createRequest(
  getRecommendedSeriesRequest,
  async ({recommendedSeriesInfo: candidates, series, allowAiSeries}, {getState}) => {
    if (allowAiSeries) return shuffleWhereConfigured(await readCandidates(candidates, getState()));
    const ids = withoutRemovedIds(candidates.map(({id}) => id));
    const recommendedSeriesInfo = candidates.filter(({id}) => ids.includes(id));
    const answer = await askRecommendationFunction({recommendedSeriesInfo}, series, getState());
    return shuffleWhereConfigured(sortLike(answer, ids, ({videoId}) => videoId));
  },
  {errorId: ErrorIds.recommendedSeriesGetRecommendedSeriesFailed, retries: false},
);
