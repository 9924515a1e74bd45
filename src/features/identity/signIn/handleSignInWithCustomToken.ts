import {ErrorIds} from '#/core/constants/ErrorIds';
import {getState} from '#/core/store/appStore';
import {authService} from '#/platform/services';
import {selectorLoggedIn} from '#/state/identity/authSelectors';

import {attempt, fail, type OnSignedIn, type SignInPlace} from './attempt';
import {enterAccount} from './enterAccount';
import {isSameEmail} from './isSameEmail';
import {watchForLeaving} from './leaveSignIn';
import {markNonOrganic, onSignInSuccess} from './onSignInSuccess';

/** What a link of the web site says about the account that it opens. */
export type WebLogin = {email: string; customToken: string};

/**
 * Any page can make such a link, with a token of whatever account. Fails unless it opens the one that it names. Guests
 * have none on the web site, and may name any address as theirs.
 */
export async function checkWebLogin({email, customToken}: WebLogin) {
  const owner = await authService.readCustomToken(customToken);
  if (owner.isForGuest || !isSameEmail(owner.email, email))
    throw new Error('The link opens another account than it names');
}

/** The viewer's own account stays until it is known that the link's can be entered. */
export const handleSignInWithCustomToken = (screen: SignInPlace, login: WebLogin, onSignedIn?: OnSignedIn) =>
  attempt(screen, onSignedIn, async () => {
    const id = selectorLoggedIn(getState()) ? 'Sign In with custom token' : 'Login_with_onelink';
    const hasLeft = watchForLeaving();
    try {
      await checkWebLogin(login);
      if (hasLeft()) return {kind: 'cancelled'};
      const entry = await enterAccount(async () => ({
        user: await authService.signInWithCustomToken(login.customToken),
      }));
      await onSignInSuccess(entry, id, screen.place);
      markNonOrganic();
      return {kind: entry.kind};
    } catch (error) {
      return fail(error, ErrorIds.useSocialSignInHandleSignInWithCustomTokenFailed);
    }
  });
