import {getRecommendedSeriesConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {postAsViewer} from '#/core/auth/postAsViewer';
import {AppConstants} from '#/core/constants/AppConstants';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {readList} from '#/core/documents/Shape';
import {shuffleArray} from '#/core/lists/shuffleArray';
import {
  type RecommendedSeries,
  type RecommendedSeriesInfo,
  recommendedSeriesShape,
} from '#/core/records/RecommendedSeries';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type RootState} from '#/core/store/RootState';
import {localizeSeries} from '#/state/catalogue/localizeSeries';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorIncludeStageSeries} from '#/state/qa/cheatsSelectors';

import {isPreviewCreativesOn} from './isPreviewCreativesOn';

const TIMEOUT_MS = 10 * ONE_SECOND_IN_MS;

/** Fields that are undefined are not sent. */
type Question =
  | {recommendedSeriesInfo: RecommendedSeriesInfo[]}
  | {
      enableRecommendationAutomatization: true;
      actorId?: string;
      tagIds?: string[];
      minLikesForRecommendations?: number;
      maxRecommendationsCount?: number;
      enableRecommendationsContinueWatchingAtLeastTwoEpisodes?: boolean;
      removeContentData: string[];
    };

/** Asks for series to offer beside the given one, each with the clip that previews it. */
export async function askRecommendationFunction(
  question: Question,
  series: SeriesRecord | undefined,
  state: RootState,
) {
  const body = {
    currentSeriesId: series?.videoId ?? null,
    ...question,
    onlyMovies: series?.seriesType === 'Movie' || undefined,
    includeStageSeries: selectorIncludeStageSeries(state) || undefined,
    previewCreatives: isPreviewCreativesOn(state) || undefined,
  };
  const response = await postAsViewer(AppConstants.GET_RECOMMENDED_SERIES_ENDPOINT, body, TIMEOUT_MS);
  const answer = await response.json<RecommendedSeries[]>();
  return readList(answer, recommendedSeriesShape).map(one => localizeSeries(one, selectorLanguage(state)));
}

export const shuffleWhereConfigured = (series: RecommendedSeries[]) =>
  getRecommendedSeriesConfig().shouldShuffleRecommendationList ? shuffleArray(series) : series;
