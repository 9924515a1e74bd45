import {ErrorIds} from '#/core/constants/ErrorIds';
import {authService} from '#/platform/services';

import {attempt, fail, type OnSignedIn, type SignInPlace} from './attempt';
import {enterAccount} from './enterAccount';
import {onSignInSuccess} from './onSignInSuccess';

/** The token may have expired while the viewer chose: the account stays until it is accepted. */
export const handleSignInWithCustomToken = (
  screen: SignInPlace,
  customToken: string,
  onSignedIn?: OnSignedIn,
) =>
  attempt(screen, onSignedIn, async () => {
    try {
      const entry = await enterAccount(async () => ({
        user: await authService.signInWithCustomToken(customToken),
      }));
      await onSignInSuccess(entry, 'Sign In with custom token', screen.place);
      return {kind: entry.kind};
    } catch (error) {
      return fail(error, ErrorIds.useSocialSignInHandleSignInWithCustomTokenFailed);
    }
  });
