import {
  getAiRecommendationsConfig,
  getAiRecsServingVariant,
} from '#/analytics/remoteConfig/remoteConfigGetters';
import {postAsViewer} from '#/core/auth/postAsViewer';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {createRequest} from '#/core/store/createRequest';
import {defineRequest} from '#/core/store/defineRequest';
import {type RootState} from '#/core/store/RootState';
import {authService} from '#/platform/services';
import {selectorIsSeriesRemovedFromAI} from '#/state/catalogue/seriesSelectors';
import {selectorAiUserEventsSent} from '#/state/library/recommendedSeriesSelectors';
import {markAiUserEventSent, unmarkAiUserEventSent} from '#/state/library/recommendedSeriesSlice';

import {type AiUserAttributes} from './aiSelectors';

const TIMEOUT_MS = 10 * ONE_SECOND_IN_MS;

/** A list of the service's series on Home, with those that were in view. */
type AiHomePanel = {
  panelId: string;
  documents: string[];
  panelPosition: number;
  totalPanels: number;
};

type AiUserEvent = {
  eventType: 'view-home-page' | 'view-item' | 'media-play' | 'media-complete';
  seriesId?: string;
  attributionToken?: string;
  attributes: AiUserAttributes;
  /** For events that are sent later than they happened. */
  eventTime?: string;
  mediaProgressDurationSeconds?: number;
  mediaProgressPercentage?: number;
  panels?: AiHomePanel[];
};

const logAiUserEventRequest = defineRequest<AiUserEvent & {dedupKey: string}>(
  'recommendedSeries/logAiUserEvent',
);

function isWanted({dedupKey, seriesId}: {dedupKey: string; seriesId?: string}, state: RootState) {
  const {enableMainScreen, enableExit} = getAiRecommendationsConfig();
  return (
    (enableMainScreen || enableExit) &&
    !selectorAiUserEventsSent(state).includes(dedupKey) &&
    !selectorIsSeriesRemovedFromAI(state, seriesId)
  );
}

/** Tells the recommendation service what the viewer looks at and watches, each event once. */
export const logAiUserEvent = createRequest(
  logAiUserEventRequest,
  async (asked, {dispatch, getState}) => {
    if (!isWanted(asked, getState()) || !authService.currentUser()) return;
    const {dedupKey, ...event} = asked;
    dispatch(markAiUserEventSent(dedupKey));
    try {
      const body = {...event, servingConfigVariant: getAiRecsServingVariant()};
      await postAsViewer(AppConstants.LOG_AI_USER_EVENT_ENDPOINT, body, TIMEOUT_MS);
    } catch (error) {
      dispatch(unmarkAiUserEventSent(dedupKey));
      throw error;
    }
  },
  {errorId: ErrorIds.recommendedSeriesLogAiUserEventFailed, retries: false},
);
