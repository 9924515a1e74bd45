import {ErrorIds} from '#/core/constants/ErrorIds';
import {type AuthCredential} from '#/platform/auth/AuthService';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {authService} from '#/platform/services';

/** The way in that the viewer tried first. They are signed in already: it may fail. */
export async function linkHeldCredential(credential: AuthCredential | null) {
  if (!credential) return;
  try {
    await authService.linkWithCredential(credential);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.useSocialSignInCreateUserWithCredentialsFailed);
  }
}
