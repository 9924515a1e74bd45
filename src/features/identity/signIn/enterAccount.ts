import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {dispatch, getState} from '#/core/store/appStore';
import {type AuthUser, type ProviderProfile} from '#/platform/auth/AuthService';
import {within} from '#/platform/clock/within';
import {authService} from '#/platform/services';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {clearAttributionAiSeries} from '#/state/profile/accountActions';
import {setHasSeenUpdatedPoliciesModalV2, setUser} from '#/state/profile/userSlice';

import {leaveGuest} from '../moves/leaveGuest';
import {moveBelongings} from '../moves/moveBelongings';
import {clearRestoreKeys} from '../restore/clearRestoreKeys';

export type Entry = {kind: 'kept' | 'same' | 'switched'; user: AuthUser; profile: ProviderProfile};

const LONGEST_WAIT_MS = 15 * ONE_SECOND_IN_MS;

/**
 * Signs in to an account that exists, or is made by it. It fails only as long as the account before is still signed
 * in; from then on it leads into the new one, whatever else fails.
 */
export async function enterAccount(
  signIn: () => Promise<{user: AuthUser; profile?: ProviderProfile}>,
): Promise<Entry> {
  const left = authService.currentUser();
  // Others can be signed in to again, and keep what they have.
  const isGuest = left !== null && !selectorLoggedIn(getState());
  const {user, profile = {}} = await (isGuest ? leaveGuest(left.uid, signIn) : signIn());
  if (left?.uid === user.uid) return {kind: 'same', user, profile};

  if (left && !isGuest) void clearRestoreKeys({uid: left.uid});
  await within(LONGEST_WAIT_MS, moveBelongings());
  showAccount(user);
  return {kind: 'switched', user, profile};
}

/** The store follows the sign-in service. */
export function showAccount({uid: userId, email, displayName}: AuthUser) {
  // A guest takes them along.
  if (selectorLoggedIn(getState())) LocalStorage.removeViewersItems();
  dispatch(setUser({userId, email, displayName}));
  dispatch(clearAttributionAiSeries());
  // The account before has agreed to the terms, not this one.
  dispatch(setHasSeenUpdatedPoliciesModalV2(false));
}
