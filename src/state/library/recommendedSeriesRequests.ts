import {type RecommendedSeries, type RecommendedSeriesInfo} from '#/core/records/RecommendedSeries';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {defineRequest} from '#/core/store/defineRequest';

export const getRecommendedSeriesRequest = defineRequest<
  {recommendedSeriesInfo: RecommendedSeriesInfo[]; series?: SeriesRecord; allowAiSeries?: boolean},
  RecommendedSeries[]
>('recommendedSeries/getRecommendedSeries');

export const getRecommendedAutomatizationSeriesRequest = defineRequest<
  {series: SeriesRecord},
  RecommendedSeries[]
>('recommendedSeries/getRecommendedAutomatizationSeries');

export const getRecommendedOnboardingSeriesRequest = defineRequest<
  {seriesIds: string[]; tagsIds: string[]; pickForMe: boolean},
  RecommendedSeries[]
>('recommendedSeries/getOnboardingRecommendedSeries');

export const getOnboardingLateAttributionSeriesRequest = defineRequest<
  {seriesId: string},
  RecommendedSeries | null
>('recommendedSeries/getOnboardingLateAttributionSeries');

export const getPersonalCollectionOnboardingSeriesRequest = defineRequest<
  {seriesIds: string[]},
  RecommendedSeries[]
>('recommendedSeries/getPersonalCollectionOnboardingSeries');

export type AiExitResult = 'ai' | 'fallback';

export const getAiExitRecommendedSeriesRequest = defineRequest<
  {
    finishedSeriesId: string;
    language: string;
    trigger: string;
    currentSeriesId?: string;
    attributes?: Record<string, unknown>;
    validateOnly?: boolean;
    postPlay?: Record<string, unknown>;
  },
  {series: RecommendedSeries[]; attributionToken: string | null; aiResult: AiExitResult}
>('recommendedSeries/getAiExitRecommendedSeries', 'user');
