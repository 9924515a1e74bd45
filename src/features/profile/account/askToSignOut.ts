import i18next from 'i18next';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getState} from '#/core/store/appStore';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {signOut} from '#/features/identity/account/signOut';
import {ensureRestoreKeys} from '#/features/identity/restore/ensureRestoreKeys';
import {showToast} from '#/features/identity/showToast';
import {showSystemAlert} from '#/platform/alert/systemAlert';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {selectorUser, selectorUserSocialInfo, selectorUserWasInWeb} from '#/state/profile/userSelectors';

import {getCurrentLoginMethod} from './getCurrentLoginMethod';
import {logListItem, PLACE} from './logListItem';

const QUESTION = {place: PLACE, id: 'sign out', type: 'sign out'};

const logAnswer = (state: RootState, option: 'cancel' | 'continue') =>
  AnalyticsModule.getInstance().logEvent('question_answered', {
    ...QUESTION,
    option,
    user_email: selectorUser(state)?.email ?? '',
    was_in_web: selectorUserWasInWeb(state),
    was_in_app: true,
    account_create_time: String(selectorUser(state)?.accountCreationTime ?? ''),
  });

export const askToSignOut = () => async (dispatch: AppDispatch) => {
  const state = getState();
  logListItem('Sign Out');
  hapticFeedbackLight();
  AnalyticsModule.getInstance().logEvent('question_shown', {
    ...QUESTION,
    option: getCurrentLoginMethod({
      userSocialInfo: selectorUserSocialInfo(state),
      isLoggedIn: selectorLoggedIn(state),
    }),
  });
  const answer = await showSystemAlert({
    title: i18next.t('signOut'),
    message: i18next.t('signOutAlert'),
    buttons: [{text: i18next.t('cancel'), style: 'cancel'}, {text: i18next.t('continue')}],
  });
  if (answer !== 1) {
    logAnswer(state, 'cancel');
    return;
  }
  hapticFeedbackLight();
  try {
    await dispatch(signOut(() => logAnswer(state, 'continue')));
  } catch {
    // The way back to this account after a reinstall is forgotten already.
    void ensureRestoreKeys('backfill');
    showToast('error', i18next.t('somethingWentWrong'));
  }
};
