import {createSelector} from '@reduxjs/toolkit';

import {type RootState} from '#/core/store/RootState';

export const selectorRecommendedSeries = (state: RootState) => state.RecommendedSeries.recommendedSeries;
export const selectorIsRecommendedSeriesModalVisible = (state: RootState) =>
  state.RecommendedSeries.recommendedSeriesModalVisible;
export const selectorRecommendedSeriesModalShownCount = (state: RootState) =>
  state.RecommendedSeries.recommendedSeriesModalShownCount;
export const selectorRecommendedSeriesModalHasAlreadyBeenShown = (state: RootState) =>
  state.RecommendedSeries.recommendedSeriesModalHasAlreadyBeenShown;
export const selectorFinishRecommendedSeries = (state: RootState) =>
  state.RecommendedSeries.finishRecommendedSeries;
export const selectorIsFinishRecommendedSeriesModalVisible = (state: RootState) =>
  state.RecommendedSeries.finishRecommendedSeriesModalVisible;
/** Other series are offered to who leaves or has finished one. */
export const selectorIsAnyRecommendationSheetOpen = (state: RootState) =>
  selectorIsRecommendedSeriesModalVisible(state) || selectorIsFinishRecommendedSeriesModalVisible(state);

export const selectorOnboardingSeries = (state: RootState) => state.RecommendedSeries.onboardingSeries;
export const selectorOnboardingLateAttributionSeries = (state: RootState) =>
  state.RecommendedSeries.lateAttributionSeries;
export const selectorPersonalCollectionOnboardingSeries = (state: RootState) =>
  state.RecommendedSeries.personalCollectionSeries;
export const selectorOnboardingSeriesWithLateAttribution = createSelector(
  selectorPersonalCollectionOnboardingSeries,
  selectorOnboardingLateAttributionSeries,
  selectorOnboardingSeries,
  (collection, attributed, picks) => {
    if (collection.length > 0) return collection;
    if (!attributed) return picks;
    return [attributed, ...picks.filter(({videoId}) => videoId !== attributed.videoId)];
  },
);

export const selectorAiExitSeries = (state: RootState) => state.RecommendedSeries.aiExitSeries;
export const selectorAiExitAttributionToken = (state: RootState) =>
  state.RecommendedSeries.aiExitAttributionToken;
export const selectorAiExitResult = (state: RootState) => state.RecommendedSeries.aiExitResult;
export const selectorAiExitSeriesForId = (state: RootState) => state.RecommendedSeries.aiExitSeriesForId;
export const selectorLastCompletedSeriesId = (state: RootState) =>
  state.RecommendedSeries.lastCompletedSeriesId;
export const selectorAiUserEventsSent = (state: RootState) => state.RecommendedSeries.aiUserEventsSent;
export const selectorAiSeriesAttribution = (state: RootState, seriesId: string) =>
  state.RecommendedSeries.aiSeriesAttributionMap[seriesId];
