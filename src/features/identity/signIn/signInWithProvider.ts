import i18next from 'i18next';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {ELinkProviderType} from '#/core/constants/enumerations/ELinkProviderType';
import {dispatch} from '#/core/store/appStore';
import {Navigation} from '#/navigation/Navigation';
import {Login} from '#/navigation/Navigators';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {setCredTemp} from '#/state/identity/authSlice';
import {setUserSocialInfo} from '#/state/profile/userSlice';

import {showToast} from '../showToast';
import {attempt, fail, type OnSignedIn, type SignInPlace, textOf} from './attempt';
import {createUserWithCredentials} from './createUserWithCredentials';
import {handleUserLinking} from './handleUserLinking';
import {watchForLeaving} from './leaveSignIn';
import {linkHeldCredential} from './linkHeldCredential';
import {onSignInSuccess} from './onSignInSuccess';
import {type Provider} from './providers';
import {type SignInOutcome} from './SignInOutcome';

/** A given link type answers the question of what to do with the identity before it is asked. */
export function signInWithProvider(
  provider: Provider,
  screen: SignInPlace,
  onSignedIn?: OnSignedIn,
  linkType?: ELinkProviderType,
) {
  hapticFeedbackLight();
  const log = (option: string, more?: {error: string}) =>
    AnalyticsModule.getInstance().logEvent('question_answered', {
      place: screen.place,
      id: provider.name,
      option,
      type: 'Login',
      user_email: '',
      ...more,
    });

  return attempt(screen, onSignedIn, async () => {
    try {
      const outcome = await run(provider, screen, linkType);
      if (outcome.kind === 'cancelled') {
        log('close');
        showToast('warning', i18next.t('loginCancelled'));
      }
      return outcome;
    } catch (error) {
      dispatch(setCredTemp(null));
      log('failed', {error: textOf(error)});
      return fail(error, provider.errorId);
    }
  });
}

async function run(
  {ask, isHeld}: Provider,
  {place, fromOnboarding}: SignInPlace,
  linkType?: ELinkProviderType,
): Promise<SignInOutcome> {
  const hasLeft = watchForLeaving();
  const answer = await ask();
  if (!answer) return {kind: 'cancelled'};
  const {credential, socialInfo} = answer;
  const {providerId, token, rawNonce} = credential;
  const {type, sourceEmail = ''} = linkType
    ? {type: linkType}
    : await handleUserLinking(providerId, token, rawNonce);
  if (hasLeft()) return {kind: 'cancelled'};

  if (type === ELinkProviderType.FORCE_EMAIL_LOGIN) {
    if (isHeld && sourceEmail) dispatch(setCredTemp({credential, email: sourceEmail}));
    showToast('warning', i18next.t('userWithEmailAlreadyExists'));
    const params = {place: place ?? 'Me Tab', email: sourceEmail, fromOnboarding};
    Navigation.navigate({
      routeName: Login.ROOT,
      params: {screen: Login.EMAIL_SIGN_IN, params, initial: false},
    });
    return {kind: 'emailLoginNeeded', email: sourceEmail};
  }

  const entry = await createUserWithCredentials(credential, type);
  if (!entry) throw new Error(`Unknown link type ${String(type)}`);
  if (type === ELinkProviderType.EMAIL_VERIFY_SUCCESS) await linkHeldCredential(entry.user);
  await onSignInSuccess(entry, providerId, place);
  if (Object.keys(socialInfo).length) dispatch(setUserSocialInfo(socialInfo));
  return {kind: entry.kind};
}
