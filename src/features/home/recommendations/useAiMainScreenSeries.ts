/*
 * Decides from the store when Home's recommendations must be requested and builds that request.
 * selectPage gives a key while a request is due and null otherwise; ask then reads the store anew
 * for the arguments. Both are handed to usePageRequest, which connects them.
 */
import {getAiRecommendationsConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {usePageRequest} from '#/features/catalogue/loading/usePageRequest';
import {selectorAiUserAttributes} from '#/features/library/recommendations/aiSelectors';
import {selectorAiRecsSession, selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {
  selectorAiMainScreenLoading,
  selectorIsAiMainScreenCacheFreshForLanguage,
  selectorIsAiMainScreenRefetchDueAfterFinish,
} from '#/state/home/mainScreenSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorLastCompletedSeriesId} from '#/state/library/recommendedSeriesSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {getAiMainScreenRecommendedSeries} from './getAiMainScreenRecommendedSeries';

/**
 * A running request blocks another one. After that, either a stale cache or a newly finished
 * series is enough. The switch comes last, so it is read only once the remote configuration is
 * initialized.
 */
const selectIsDue = (state: RootState) =>
  selectorIsRemoteConfigInit(state) &&
  !selectorAiMainScreenLoading(state) &&
  (!selectorIsAiMainScreenCacheFreshForLanguage(state, selectorLanguage(state)) ||
    selectorIsAiMainScreenRefetchDueAfterFinish(state)) &&
  // The server's configuration may come late.
  getAiRecommendationsConfig().enableMainScreen;

function selectPage(state: RootState) {
  const userId = selectorUser(state)?.userId;
  if (!userId || !selectIsDue(state)) return null;
  const finished = selectorLastCompletedSeriesId(state);
  // A change in any part gives a new key, so a second finished series counts as a new page even in
  // the same session. Without a finished series the last part is empty: user u1, en and session 3
  // give "ai u1 en 3 " with a space at the end.
  return ['ai', userId, selectorLanguage(state), selectorAiRecsSession(state), finished].join(' ');
}

const ask = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState();
  // Finishing a series takes precedence in the trigger: if the cache is stale as well, the request
  // still says series_finished.
  const isAfterFinish = selectorIsAiMainScreenRefetchDueAfterFinish(state);
  return dispatch(
    getAiMainScreenRecommendedSeries({
      language: selectorLanguage(state),
      trigger: isAfterFinish ? 'series_finished' : 'new_session',
      attributes: selectorAiUserAttributes(state),
      completedSeriesId: selectorLastCompletedSeriesId(state),
    }),
  );
};

/** Has the service choose anew in each session, language and after each finished series. */
export const useAiMainScreenSeries = () => usePageRequest(selectPage, ask);
