import {getRecommendedSeriesConfig, getRemoveContentData} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';
import {getRecommendedAutomatizationSeriesRequest} from '#/state/library/recommendedSeriesRequests';

import {askRecommendationFunction, shuffleWhereConfigured} from './askRecommendationFunction';

const MAX_TAGS = 3;

/** Leaves the choice to the function, which goes by the series' leading actor and tags. */
export const getRecommendedAutomatizationSeries = createRequest(
  getRecommendedAutomatizationSeriesRequest,
  async ({series}, {getState}) => {
    const config = getRecommendedSeriesConfig();
    const answer = await askRecommendationFunction(
      {
        enableRecommendationAutomatization: true,
        actorId: config.enableRecommendationsByActor ? series.cast?.[0] : undefined,
        tagIds: config.enableRecommendationsByTag ? (series.tags ?? []).slice(0, MAX_TAGS) : undefined,
        minLikesForRecommendations: config.minLikesForRecommendations || undefined,
        maxRecommendationsCount: config.maxRecommendationsCount || undefined,
        enableRecommendationsContinueWatchingAtLeastTwoEpisodes:
          config.enableRecommendationsContinueWatchingAtLeastTwoEpisodes,
        removeContentData: getRemoveContentData(),
      },
      series,
      getState(),
    );
    return shuffleWhereConfigured(answer);
  },
  {errorId: ErrorIds.recommendedSeriesGetRecommendedAutomatizationSeriesFailed, retries: false},
);
