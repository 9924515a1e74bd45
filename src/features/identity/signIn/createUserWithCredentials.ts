import {type ELinkProviderType} from '#/core/constants/enumerations/ELinkProviderType';
import {type AuthCredential, AuthError} from '#/platform/auth/AuthService';
import {authService} from '#/platform/services';

import {enterAccount, type Entry} from './enterAccount';

const signIn = (credential: AuthCredential) =>
  enterAccount(() => authService.signInWithCredential(credential));

/** An account has the identity or its e-mail address already. */
const taken: readonly unknown[] = ['auth/credential-already-in-use', 'auth/email-already-in-use'];

/** The account before stays unless the identity has one of its own. No other failure may cost it. */
async function linkOrSignIn(credential: AuthCredential): Promise<Entry> {
  if (!authService.currentUser()) return signIn(credential);
  try {
    return {kind: 'kept', ...(await authService.linkWithCredential(credential))};
  } catch (error) {
    if (error instanceof AuthError && taken.includes(error.code)) return signIn(credential);
    throw error;
  }
}

/** What the link provider's answers mean for an identity. Others sign nobody in. */
const ways: Partial<Record<ELinkProviderType, (credential: AuthCredential) => Promise<Entry>>> = {
  LINK: linkOrSignIn,
  EMAIL_VERIFY: linkOrSignIn,
  EMAIL_VERIFY_SKIP: linkOrSignIn,
  SIGN_IN: signIn,
  EMAIL_VERIFY_SUCCESS: signIn,
};

/** Nothing when the identity isn't to be used. */
export const createUserWithCredentials = async (credential: AuthCredential, linkType: ELinkProviderType) =>
  ways[linkType]?.(credential);
