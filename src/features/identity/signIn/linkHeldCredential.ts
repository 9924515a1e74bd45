import {ErrorIds} from '#/core/constants/ErrorIds';
import {getState} from '#/core/store/appStore';
import {type AuthUser} from '#/platform/auth/AuthService';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {authService} from '#/platform/services';
import {selectorCredTemp} from '#/state/identity/authSelectors';

import {isSameEmail} from './isSameEmail';

/**
 * The way in that the viewer tried first. Somebody else may have left it: it would let them into this account. The
 * viewer is signed in already: it may fail.
 */
export async function linkHeldCredential({email}: AuthUser) {
  const held = selectorCredTemp(getState());
  if (!held || !isSameEmail(held.email, email)) return;
  try {
    await authService.linkWithCredential(held.credential);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.useSocialSignInCreateUserWithCredentialsFailed);
  }
}
