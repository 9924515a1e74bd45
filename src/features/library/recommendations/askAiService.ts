import {getAiRecsServingVariant} from '#/analytics/remoteConfig/remoteConfigGetters';
import {postAsViewer} from '#/core/auth/postAsViewer';
import {AppConstants} from '#/core/constants/AppConstants';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {RequestRefused} from '#/core/store/createRequest';
import {clock} from '#/platform/clock/clock';
import {authService} from '#/platform/services';

import {logAiRecsLoaded} from './logAiRecsLoaded';

const TIMEOUT_MS = 20 * ONE_SECOND_IN_MS;

/** Fields that are undefined are not sent. */
type AiRecommendationRequest = {
  engine: 'exit' | 'main_screen';
  language: string;
  attributes?: Record<string, unknown>;
  validateOnly?: boolean;
  finishedSeriesId?: string;
  currentSeriesId?: string;
  postPlay?: Record<string, unknown>;
  previewCreatives?: true;
};

type Answer = {aiResult: string; rewritesFiltered?: number};

/** Asks for series chosen for this viewer, and reports how that went. */
export async function askAiService<Result extends Answer>(
  request: AiRecommendationRequest,
  trigger: string,
  countItems: (answer: Result) => number,
): Promise<Result> {
  if (!authService.currentUser()) throw new RequestRefused('User not authenticated');
  const start = clock.monotonicNow();
  const report = (aiResult: string, itemsCount: number, rewritesFiltered = 0) =>
    logAiRecsLoaded({
      engine: request.engine,
      trigger,
      aiResult,
      itemsCount,
      rewritesFiltered,
      latencyMs: Math.round(clock.monotonicNow() - start),
    });
  try {
    const body = {...request, servingConfigVariant: getAiRecsServingVariant()};
    const response = await postAsViewer(AppConstants.GET_AI_RECOMMENDED_SERIES_ENDPOINT, body, TIMEOUT_MS);
    const answer = await response.json<Result>();
    report(answer.aiResult, countItems(answer), answer.rewritesFiltered);
    return answer;
  } catch (error) {
    report('fallback', 0);
    throw error;
  }
}
