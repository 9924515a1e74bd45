import i18next from 'i18next';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {dispatch, getState} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {untilState} from '#/core/store/untilState';
import {comeToFront} from '#/navigation/links/comeToFront';
import {Navigation} from '#/navigation/Navigation';
import {Login} from '#/navigation/Navigators';
import {type RouteParams} from '#/navigation/RouteParams';
import {afterNextFrame} from '#/platform/clock/afterNextFrame';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {authService} from '#/platform/services';
import {selectorIsLoadingModalVisible} from '#/state/app/appSelectors';
import {selectorLoggedIn, selectorLoginInProgress} from '#/state/identity/authSelectors';
import {setAutoLoginInProgress, setLoginInProgress} from '#/state/identity/authSlice';
import {selectorUser} from '#/state/profile/userSelectors';

import {showToast} from '../showToast';
import {checkWebLogin, type WebLogin} from './handleSignInWithCustomToken';
import {isSameEmail} from './isSameEmail';

type Web2AppLogin = WebLogin & {
  /** The viewer has decided, or needn't. */
  successCb?: () => void;
  failedCb?: () => void;
};

const LONGEST_WAIT_MS = 15 * ONE_SECOND_IN_MS;

/** Not before the first viewer is there, nor while the store has another one than the sign-in service. */
function isViewerSettled(state: RootState) {
  const userId = selectorUser(state)?.userId;
  return userId !== undefined && userId === authService.currentUser()?.uid && !selectorLoginInProgress(state);
}

const log = (option: 'success' | 'failed', email: string, more: object = {}) =>
  AnalyticsModule.getInstance().logEvent('question_answered', {
    place: 'Home',
    id: 'Login_with_onelink',
    option,
    type: 'Login',
    user_email: email,
    ...more,
  });

function show(params: RouteParams['ROOT_LOGIN']) {
  dispatch(comeToFront());
  Navigation.navigate({routeName: Login.ROOT, params});
}

/**
 * A link names an account of the web site. Whoever has another one, or none yet, is asked whether to change to it.
 * Never fails.
 */
export async function hanldeWeb2AppLogin({email, customToken, successCb, failedCb}: Web2AppLogin) {
  // The curtain lowers on what follows it: the question would lie beneath.
  await untilState(state => !selectorIsLoadingModalVisible(state), LONGEST_WAIT_MS);
  dispatch(setAutoLoginInProgress(true));
  await untilState(isViewerSettled, LONGEST_WAIT_MS);
  // Whoever is still signing in has chosen by themselves.
  if (selectorLoginInProgress(getState())) {
    dispatch(setAutoLoginInProgress(false));
    return successCb?.();
  }
  dispatch(setLoginInProgress(true));
  try {
    const user = selectorUser(getState());
    if (selectorLoggedIn(getState()) && isSameEmail(user?.email, email)) {
      successCb?.();
      const account_create_time = String(user?.accountCreationTime);
      log('success', email, {was_in_web: true, was_in_app: true, account_create_time});
    } else {
      await checkWebLogin({email, customToken});
      const params = {customToken, successCb, anotherEmail: email};
      Navigation.whenReady(() => show({screen: Login.CHOOSE_ACCOUNT, params}));
    }
  } catch (error) {
    log('failed', email);
    crashReporter.recordError(error, ErrorIds.useWeb2AppLoginHanldeWeb2AppLoginFailed);
    failedCb?.();
    showToast('error', i18next.t('loginFailed'));
    // Where the link ends onboarding, the tabs take its place first.
    afterNextFrame(() => show({screen: Login.SIGN_IN}));
  } finally {
    dispatch(setLoginInProgress(false));
    dispatch(setAutoLoginInProgress(false));
  }
}
