import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getSeriesAnalyticsParams} from '#/analytics/seriesParameters';
import {AppConstants} from '#/core/constants/AppConstants';
import {
  type EPostPlayAttribute,
  type EPostPlayBranch,
  type EPostPlayReaction,
} from '#/core/records/PostPlayAnswers';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getPreviewMediaType} from '#/features/library/recommendations/previewCreatives';

import {DIRECTION_QUESTION, LOVED_MOST_QUESTION, type PostPlayQuestion} from './questions';

const log = (...event: Parameters<AnalyticsModule['logEvent']>) =>
  AnalyticsModule.getInstance().logEvent(...event);

const joinForAnalytics = (texts: readonly string[]) => texts.join(',') || 'none';

export const logEligible = (series: SeriesRecord) =>
  log('postplay_eligible', getSeriesAnalyticsParams(series));

type RatingType = 'toast' | 'full-screen';

export function logRatingShown(
  series: SeriesRecord,
  episodeId: string,
  tags: readonly string[],
  type: RatingType,
) {
  log('postplay_rating_shown', {
    ...getSeriesAnalyticsParams(series),
    episode_id: episodeId,
    tags_shown: joinForAnalytics(tags),
    type,
  });
}

export function logRatingAnswered(
  series: SeriesRecord,
  reaction: EPostPlayReaction,
  answeredAfterMs: number,
  type: RatingType,
) {
  log('postplay_rating_answered', {
    reaction,
    series_id: series.videoId,
    time_to_answer_ms: String(Math.round(answeredAfterMs)),
    type,
  });
}

export function logLovedMostShown({videoId, seriesType}: SeriesRecord) {
  log('quiz_screen_shown', {
    question_id: LOVED_MOST_QUESTION.id,
    step: '1',
    options_shown: LOVED_MOST_QUESTION.options.map(({id}) => id).join(','),
    finished_series_id: videoId,
    series_type: seriesType === AppConstants.AI_SERIES_TYPE ? 'ai' : 'live_action',
  });
}

export const logForkShown = (branch: EPostPlayBranch) =>
  log('quiz_screen_shown', {
    branch,
    step: '1',
    question_id: DIRECTION_QUESTION.id,
    options_shown: DIRECTION_QUESTION.options.join(','),
  });

export const logQuestionShown = (branch: EPostPlayBranch, step: number, question?: PostPlayQuestion) =>
  log('quiz_screen_shown', {
    branch,
    step: String(step),
    question_id: question?.id ?? '',
    options_shown: question?.options.map(({id}) => id).join(',') ?? '',
  });

export const logLovedMostAnswered = (finishedId: string, attribute: EPostPlayAttribute, rating: string) =>
  log('quiz_answered', {
    question_id: LOVED_MOST_QUESTION.id,
    attribute,
    finished_series_id: finishedId,
    rating,
  });

export const logQuestionAnswered = (
  branch: EPostPlayBranch,
  step: number,
  questionId: string,
  options: readonly string[],
) =>
  log('quiz_answered', {
    branch,
    step: String(step),
    question_id: questionId,
    options: joinForAnalytics(options),
  });

/** The viewer leaves the questions before the last one. */
export const logQuestionsLeft = (branch: EPostPlayBranch, step: number, action: 'back' | 'not_now') =>
  log('quiz_answered', {branch, step: String(step), question_id: '', options: action});

export const logQuizCompleted = (
  branch: EPostPlayBranch,
  stepsPassed: number,
  tags: readonly string[],
  isFullAnswer: boolean,
) =>
  log('quiz_completed', {
    branch,
    steps_passed: String(stepsPassed),
    tags_boosted: tags.length ? joinForAnalytics(tags) : '',
    is_full_answer: String(isFullAnswer),
  });

type Shown = {
  finishedId: string;
  recommendations: readonly RecommendedSeries[];
  headline: string;
  aiResult: string;
  attribute: EPostPlayAttribute | null;
  isPersonal: boolean;
};

const matchOf = ({postPlayMatch = 'fallback'}: RecommendedSeries) => postPlayMatch;

export function logRecommendationsShown({recommendations, ...shown}: Shown) {
  const [first, ...others] = recommendations;
  log('postplay_shown', {
    headline_variant: shown.headline,
    has_chips: 'false',
    rec_series_id: first?.videoId ?? '',
    alternatives_ids: joinForAnalytics(others.map(({videoId}) => videoId)),
    ai_result: shown.aiResult,
    finished_series_id: shown.finishedId,
    media_type: recommendations.map(({episodeToPlay}) => getPreviewMediaType(episodeToPlay)).join(','),
    ...(shown.isPersonal && {
      ...(shown.attribute && {attribute: shown.attribute}),
      match_types: recommendations.map(matchOf).join(','),
    }),
  });
}

export const logCardShown = (
  series: RecommendedSeries,
  index: number,
  finishedId: string,
  attribute: EPostPlayAttribute | null,
) =>
  log('postplay_card_shown', {
    rec_series_id: series.videoId,
    position: String(index),
    finished_series_id: finishedId,
    ...(attribute && {attribute}),
    match: matchOf(series),
    has_logo: String(Boolean(series.logoUrl)),
  });

export type RecommendationAction = 'play_next' | 'autoplay' | 'swipe' | 'my_list' | 'mute' | 'skip' | 'back';

/** What the viewer, or the countdown, does with the recommendations. */
export const logRecommendationAction = (
  action: RecommendationAction,
  series: RecommendedSeries | undefined,
  index: number,
  finishedId: string,
) =>
  log('question_answered', {
    place: 'postplay',
    id: 'postplay_card',
    option: action,
    series_id: series?.videoId ?? '',
    place_id: String(index + 1),
    finished_series_id: finishedId,
  });
