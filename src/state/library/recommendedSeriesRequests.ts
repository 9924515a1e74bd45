import {type EPostPlayAttribute} from '#/core/records/PostPlayAnswers';
import {
  type EpisodeToPlay,
  type RecommendedSeries,
  type RecommendedSeriesInfo,
} from '#/core/records/RecommendedSeries';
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

/** What the viewer told after a series. */
export type PostPlayWishes = {attribute?: EPostPlayAttribute};

export const getAiExitRecommendedSeriesRequest = defineRequest<
  {
    finishedSeriesId: string;
    language: string;
    trigger: string;
    currentSeriesId?: string;
    attributes?: Record<string, unknown>;
    validateOnly?: boolean;
    postPlay?: PostPlayWishes;
  },
  {series: RecommendedSeries[]; attributionToken: string | null; aiResult: AiExitResult}
>('recommendedSeries/getAiExitRecommendedSeries', 'user', 'language');

export type PostPlayRecommendations = {
  series: RecommendedSeries[];
  /** Of the viewer's personal picks among them. */
  aiSeriesIds: string[];
  aiResult: AiExitResult;
};

/** With wishes, even empty ones, only series come that are new to the viewer. */
export const getPostPlayRecommendationsRequest = defineRequest<
  {series: SeriesRecord; postPlay?: PostPlayWishes},
  PostPlayRecommendations
>('recommendedSeries/getPostPlayRecommendations', 'user');

/** By `videoId`; series without a first episode are missing. */
export type FirstEpisodes = Partial<Record<string, EpisodeToPlay>>;

export const getPostPlayFirstEpisodesRequest = defineRequest<
  Pick<RecommendedSeries, 'videoId' | 'episodeToPlay'>[],
  FirstEpisodes
>('recommendedSeries/getPostPlayFirstEpisodes');
