import {createHash, timingSafeEqual} from 'node:crypto';

import {forAccounts} from './forAccounts.js';
import {createCustomToken, database, findAccounts, read, write} from './googleProject.js';

// The database's rules let no viewer read them.
const pathOf = uid => `restoreKeys/${uid}`;

const digest = (uid, secret) => createHash('sha256').update(`${uid}:${secret}`).digest();

const isOf = (uid, secret, {fields}) =>
  timingSafeEqual(Buffer.from(fields.digest.bytesValue, 'base64'), digest(uid, secret));

/** Binds a secret to the account, in place of the one before. */
async function registerSecret({account: {localId: uid}, body: {secret}}) {
  if (typeof secret !== 'string' || !secret) return {status: 400, body: {success: false}};
  const fields = {digest: {bytesValue: digest(uid, secret).toString('base64')}};
  await write([{update: {name: `${database}/${pathOf(uid)}`, fields}}]);
  return {body: {success: true}};
}

const denied = {status: 404, body: {success: false, code: 'restore_denied'}};

/** Exchanges the secret that a device kept for a token of its guest. Others sign in again by themselves. */
async function restoreSession({body: {uid, secret}}) {
  if (typeof uid !== 'string' || !uid || typeof secret !== 'string')
    return {status: 400, body: {success: false}};
  const [account] = await findAccounts({localId: [uid]});
  if (!account) return denied;
  const [key, user] = await Promise.all([read(pathOf(uid)), read(`users/${uid}`)]);
  if (!key || !isOf(uid, secret, key)) return denied;
  if (user && !account.providerUserInfo?.length)
    return {body: {success: true, customToken: await createCustomToken(uid, {forGuest: true})}};
  await write([{delete: key.name}]);
  return denied;
}

export const restoreFunctions = {
  REGISTER_RESTORE_KEY_ENDPOINT: forAccounts(registerSecret),
  RESTORE_USER_SESSION_ENDPOINT: restoreSession,
};
