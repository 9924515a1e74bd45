import {AnalyticsModule} from '#/analytics/AnalyticsModule';

import {type CopyKind} from '../source/Copy';
import {getLoadWaitMs, type LoadAttempt} from './LoadAttempt';
import {type ErrorOutcome} from './loadPolicy';
import {type PlayerLoadError} from './PlayerLoadError';

type LoadContext = {seriesId: string; episodeId: string; episodeNumber: number};

const ERROR_SHEET = {place: 'player', id: 'PlayerLoadError'};

const codeText = ({code}: PlayerLoadError) => (code === undefined ? {} : {error: String(code)});

const episodeIds = ({seriesId, episodeId}: LoadContext) => ({series_id: seriesId, episode_id: episodeId});

export const logLoadErrorShown = (error: PlayerLoadError, context: LoadContext) =>
  AnalyticsModule.getInstance().logEvent('message_shown', {
    ...ERROR_SHEET,
    type: error.type,
    ...codeText(error),
    ...episodeIds(context),
  });

export const logLoadErrorAction = (action: string, error: PlayerLoadError, context: LoadContext) =>
  AnalyticsModule.getInstance().logEvent('message_action', {
    ...ERROR_SHEET,
    action,
    ...codeText(error),
    ...episodeIds(context),
  });

export function logLoadResult(
  attempt: LoadAttempt,
  result: 'success' | 'error' | 'left',
  source: CopyKind,
  context: LoadContext,
  now: number,
) {
  const {lastError} = attempt;
  AnalyticsModule.getInstance().logEvent('player_load_result', {
    result,
    source,
    load_time: String(Math.round(getLoadWaitMs(attempt, now))),
    retry_count: String(attempt.retryCount),
    fallback_used: String(attempt.fallbackUsed),
    hint_shown: String(attempt.hintShown),
    ...(lastError && {error_type: lastError.type}),
    ...(lastError?.code !== undefined && {error_code: String(lastError.code)}),
    ...episodeIds(context),
    episode_number: String(context.episodeNumber),
  });
}

type ReportedFailure = {
  /** Of the episode, as all player events describe it. */
  episode: {series_name: string; series_id: string; episode_number: string; video_lang: string};
  episodeId: string;
  position: number;
  message: string;
  code?: number;
  type: string;
  source: CopyKind;
  outcome: ErrorOutcome;
};

export const logPlayerError = ({episode, episodeId, position, ...failure}: ReportedFailure) =>
  AnalyticsModule.getInstance().logEvent('player_error', {
    series_name: episode.series_name,
    progress: String(position),
    series_id: episode.series_id,
    episode_number: episode.episode_number,
    episode_id: episodeId,
    video_lang: episode.video_lang,
    error_message: failure.message,
    error_code: String(failure.code ?? ''),
    player_type: 'new',
    error_type: failure.type,
    source: failure.source,
    outcome: failure.outcome,
  });
