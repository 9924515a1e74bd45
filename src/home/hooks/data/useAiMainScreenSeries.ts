/*
 * Asks the recommendation service for this viewer's series when the cached ones no longer do.
 * `selectPage` describes the due request as a text, or gives null when there is nothing to ask,
 * and `ask` builds the request from the state at the moment it is dispatched.
 */
import {createSelector} from '@reduxjs/toolkit';

import {getAiRecommendationsConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {selectorAiRecsSession, selectorIsRemoteConfigInit} from '#/app/state/appSelectors';
import {usePageRequest} from '#/catalogue/hooks/usePageRequest';
import {selectorLanguage} from '#/core/state/languageSelectors';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {selectorAiUserAttributes} from '#/library/rules/aiSelectors';
import {selectorLastCompletedSeriesId} from '#/library/state/recommendedSeriesSelectors';
import {selectorUser} from '#/profile/state/userSelectors';

import {getAiMainScreenRecommendedSeries} from '../../requests/getAiMainScreenRecommendedSeries';
import {
  selectorAiMainScreenLoading,
  selectorIsAiMainScreenCacheFreshForLanguage,
  selectorIsAiMainScreenRefetchDueAfterFinish,
} from '../../state/mainScreenSelectors';

/**
 * The configuration is read only after it is initialised, and the result is kept while that flag
 * stays the same.
 */
const selectIsEnabled = createSelector(
  selectorIsRemoteConfigInit,
  isConfigured => isConfigured && getAiRecommendationsConfig().enableMainScreen,
);

/**
 * A running request blocks the next one, even after a finished series. Otherwise either a stale
 * cache or a finished series is enough.
 */
const selectIsDue = (state: RootState) =>
  selectIsEnabled(state) &&
  !selectorAiMainScreenLoading(state) &&
  (!selectorIsAiMainScreenCacheFreshForLanguage(state, selectorLanguage(state)) ||
    selectorIsAiMainScreenRefetchDueAfterFinish(state));

function selectPage(state: RootState) {
  const userId = selectorUser(state)?.userId;
  if (!userId || !selectIsDue(state)) return null;
  const finished = selectorLastCompletedSeriesId(state);
  // A change in any part makes a different text. With no finished series yet, the last part is
  // simply empty.
  return ['ai', userId, selectorLanguage(state), selectorAiRecsSession(state), finished].join(' ');
}

const ask = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState();
  // Only tells the service why it is asked; the completed series is sent with either trigger.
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
