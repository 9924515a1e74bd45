import i18next from 'i18next';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {dispatch, getState} from '#/core/store/appStore';
import {untilState} from '#/core/store/untilState';
import {Navigation} from '#/navigation/Navigation';
import {Login} from '#/navigation/Navigators';
import {afterNextFrame} from '#/platform/clock/afterNextFrame';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {authService} from '#/platform/services';
import {selectorLoggedIn, selectorLoginInProgress} from '#/state/identity/authSelectors';
import {setAutoLoginInProgress, setLoggedIn, setLoginInProgress} from '#/state/identity/authSlice';
import {selectorUser} from '#/state/profile/userSelectors';

import {updateUser} from '../account/userDocument';
import {showToast} from '../showToast';
import {enterAccount} from './enterAccount';
import {markNonOrganic} from './onSignInSuccess';

type Web2AppLogin = {
  email: string;
  customToken: string;
  successCb?: () => void;
  failedCb?: () => void;
};

const LONGEST_WAIT_MS = 15 * ONE_SECOND_IN_MS;

const log = (option: 'success' | 'failed', email: string, more: object = {}) =>
  AnalyticsModule.getInstance().logEvent('question_answered', {
    place: 'Home',
    id: 'Login_with_onelink',
    option,
    type: 'Login',
    user_email: email,
    ...more,
  });

/** Signs the viewer in to the account of the web site that a link names. Never fails. */
export async function hanldeWeb2AppLogin(login: Web2AppLogin) {
  const {email, customToken, successCb, failedCb} = login;
  dispatch(setAutoLoginInProgress(true));
  // The link may come before the first viewer is there, or while they sign in by themselves.
  await untilState(state => selectorUser(state) !== null && !selectorLoginInProgress(state), LONGEST_WAIT_MS);
  dispatch(setLoginInProgress(true));
  const state = getState();
  const user = selectorUser(state);
  try {
    if (!selectorLoggedIn(state)) {
      await enterWebAccount(email, customToken);
      successCb?.();
    } else if (user?.email?.toLowerCase() === email.toLowerCase()) {
      successCb?.();
      const account_create_time = String(user.accountCreationTime);
      log('success', email, {was_in_web: true, was_in_app: true, account_create_time});
    } else {
      const params = {customToken, successCb, anotherEmail: email};
      Navigation.navigate({routeName: Login.ROOT, params: {screen: Login.CHOOSE_ACCOUNT, params}});
    }
  } catch (error) {
    log('failed', email);
    crashReporter.recordError(error, ErrorIds.useWeb2AppLoginHanldeWeb2AppLoginFailed);
    failedCb?.();
    showToast('error', i18next.t('loginFailed'));
    // Where the link ends onboarding, the tabs take its place first.
    afterNextFrame(() => Navigation.navigate({routeName: Login.ROOT, params: {screen: Login.SIGN_IN}}));
  } finally {
    dispatch(setLoginInProgress(false));
    dispatch(setAutoLoginInProgress(false));
  }
}

async function enterWebAccount(email: string, customToken: string) {
  const {user} = await enterAccount(async () => ({
    user: await authService.signInWithCustomToken(customToken),
  }));
  const update = await dispatch(updateUser({userId: user.uid}));
  const {signInHistory, initialSingInHistory} = (updateUser.fulfilled.match(update) && update.payload) || {};
  log('success', email, {
    was_in_web: true,
    was_in_app: Boolean(initialSingInHistory?.app),
    ...(signInHistory?.web && {account_create_time: String(signInHistory.web)}),
  });
  dispatch(setLoggedIn(true));
  showToast('success', i18next.t('loginSuccessful'));
  markNonOrganic();
}
