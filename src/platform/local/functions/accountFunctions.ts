import {createMemoryBackedStore} from '../../keyValueStore/createMemoryBackedStore';
import {accounts, digestPassword, tokens} from '../auth/accounts';
import {documentControls} from '../documents/localDocuments';
import {forUsers, type FunctionHandler} from './functionServer';
import {phoneControls, phoneFunctions} from './phoneFunctions';
import {signInFunctions} from './signInFunctions';
import {tvControls, tvFunctions} from './tvFunctions';

const restoreKeys = createMemoryBackedStore('local-server.restore-keys');

/** Binds a secret to an account, in place of the one before. */
export const registerSecret = (uid: string, secret: string) =>
  restoreKeys.set(uid, digestPassword(uid, secret));

const denied = {status: 404, body: {success: false, code: 'restore_denied'}};

/** Exchanges the secret that a device kept for a token of its anonymous account. */
const restoreUserSession: FunctionHandler = async ({body: {uid, secret}}) => {
  if (typeof uid !== 'string' || typeof secret !== 'string') return {status: 400, body: {success: false}};
  const account = accounts.get(uid);
  if (restoreKeys.getString(uid) !== digestPassword(uid, secret)) return denied;
  const user = await documentControls.get(`users/${uid}`);
  if (!user || !account || Object.keys(account.providers).length > 0) {
    restoreKeys.remove(uid);
    return denied;
  }
  return {body: {success: true, customToken: tokens.createGuestToken(uid)}};
};

/**
 * As long as the account is there, a deletion that was cut off can be asked for again. Its other devices leave when its
 * own document goes.
 */
export async function deleteAccount(uid: string) {
  for (const collection of ['continueWatching', 'finishedSeries'])
    await documentControls.removeUnder(`${collection}/${uid}`);
  accounts.remove(uid);
  restoreKeys.remove(uid);
  phoneControls.forget(uid);
  tvControls.forget(uid);
  await documentControls.removeUnder(`users/${uid}`);
}

export const accountFunctions = {
  restoreUserSession,
  registerRestoreKey: forUsers(({uid, body: {secret}}) => {
    if (typeof secret !== 'string' || !secret) return {status: 400, body: {success: false}};
    registerSecret(uid, secret);
    return {body: {success: true}};
  }),
  deleteUserAccount: forUsers(async ({uid}) => {
    await deleteAccount(uid);
    return {body: {deleted: true}};
  }),
  ...signInFunctions,
  ...phoneFunctions,
  ...tvFunctions,
} satisfies Record<string, FunctionHandler>;
