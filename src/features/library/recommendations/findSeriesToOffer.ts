import {isAnyOf} from '@reduxjs/toolkit';

import {
  getExitSeriesRecommendationsData,
  getRecommendedSeriesConfig,
  isExitSeriesRecommendationEnabled,
} from '#/analytics/remoteConfig/remoteConfigGetters';
import {AppConstants} from '#/core/constants/AppConstants';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type AppDispatch} from '#/core/store/RootState';

import {getRecommendedAutomatizationSeries} from './getRecommendedAutomatizationSeries';
import {getRecommendedSeries} from './getRecommendedSeries';

const isAnswer = isAnyOf(getRecommendedSeries.fulfilled, getRecommendedAutomatizationSeries.fulfilled);

/**
 * Finds others to offer beside a series, without the AI service: by its actor and tags, by the list that configuration
 * keeps for it, or by its own. Nothing is asked for when the viewer has seen all that it names.
 */
export const findSeriesToOffer =
  (series: SeriesRecord, isWatched: (seriesId: string) => boolean) =>
  async (dispatch: AppDispatch): Promise<RecommendedSeries[]> => {
    const isAiSeries = series.seriesType === AppConstants.AI_SERIES_TYPE;
    const isAutomatic = !isAiSeries && getRecommendedSeriesConfig().enableRecommendationAutomatization;
    const recommendedSeriesInfo = isAutomatic ? [] : getCandidates(series, isAiSeries, isWatched);
    if (!isAutomatic && recommendedSeriesInfo.length === 0) return [];
    const end = isAutomatic
      ? await dispatch(getRecommendedAutomatizationSeries({series}))
      : await dispatch(getRecommendedSeries({recommendedSeriesInfo, series, allowAiSeries: isAiSeries}));
    if (!isAnswer(end)) throw new Error(String(end?.payload));
    return end.payload;
  };

function getCandidates(series: SeriesRecord, isAiSeries: boolean, isWatched: (seriesId: string) => boolean) {
  const configured =
    !isAiSeries && isExitSeriesRecommendationEnabled()
      ? getExitSeriesRecommendationsData()[series.videoId]?.recommendations
      : undefined;
  const own = (series.recommendedSeriesIds ?? []).map(id => ({id, position: null}));
  return (configured ?? own)
    .filter(({id}) => !isWatched(id))
    .map(({id, position = null}) => ({id, position}));
}
