import {getIdTokenWithTimeout} from '#/core/auth/getIdTokenWithTimeout';
import {dispatch} from '#/core/store/appStore';
import {type AuthUser, type ProviderProfile} from '#/platform/auth/AuthService';
import {authService} from '#/platform/services';
import {clearAttributionAiSeries} from '#/state/profile/accountActions';
import {setHasSeenUpdatedPoliciesModalV2, setUser} from '#/state/profile/userSlice';

import {clearRestoreKeys} from '../restore/clearRestoreKeys';
import {ensureRestoreKeys} from '../restore/ensureRestoreKeys';
import {transferUserData, transferUserDataLater, type TransferSource} from './transferUserData';

export type Entry = {kind: 'kept' | 'same' | 'switched'; user: AuthUser; profile: ProviderProfile};

/**
 * Signs in to an account that exists, or is made by it. It fails only as long as the account before is still signed
 * in; from then on it leads into the new one, whatever else fails.
 */
export async function enterAccount(
  signIn: () => Promise<{user: AuthUser; profile?: ProviderProfile}>,
): Promise<Entry> {
  const left = authService.currentUser();
  const token = left?.isAnonymous ? await getIdTokenWithTimeout() : undefined;
  const {user, profile = {}} = await signIn();
  if (left?.uid === user.uid) return {kind: 'same', user, profile};

  if (left) await leaveAccount(left.uid, token);
  const {uid: userId, email, displayName} = user;
  dispatch(setUser({userId, email, displayName}));
  dispatch(clearAttributionAiSeries());
  // The account before has agreed to the terms, not this one.
  dispatch(setHasSeenUpdatedPoliciesModalV2(false));
  return {kind: 'switched', user, profile};
}

/** Without a token there is nothing to move: the account can be signed in to again. */
async function leaveAccount(uid: string, token: string | undefined) {
  if (token === undefined) return void clearRestoreKeys({uid});
  const source: TransferSource = {uid, token};
  if (await transferUserData(source)) releaseRestoreSlot(uid);
  else void transferUserDataLater(source, () => releaseRestoreSlot(uid));
}

/** What an anonymous account held has moved: a reinstall is to bring back the account that has it now. */
function releaseRestoreSlot(leftUid: string) {
  if (authService.currentUser()?.providerIds.length) void clearRestoreKeys({uid: leftUid});
  else void ensureRestoreKeys('after_switch', leftUid);
}
