import {type TokenOwner} from '#/platform/auth/AuthService';
import {sendHttpRequest} from '#/platform/http/httpClient';
import {postJson} from '#/platform/http/postJson';
import {setting} from '#/platform/settings/settings';

import {readClaims} from './readClaims';

type Project = {apiKey?: string; projectId?: string};

const timeoutMs = 15_000;

const accountsEmulator = setting('FIREBASE_AUTH_EMULATOR_HOST');
const accounts = `${accountsEmulator ? `http://${accountsEmulator}/` : 'https://'}identitytoolkit.googleapis.com/v1`;
const documentsEmulator = setting('FIRESTORE_EMULATOR_HOST');
const documents = `${documentsEmulator ? `http://${documentsEmulator}` : 'https://firestore.googleapis.com'}/v1`;

/** The client would sign in whoever it asks about: this asks in its place. */
export async function readCustomToken({apiKey, projectId}: Project, token: string): Promise<TokenOwner> {
  const ask = async <Answer>(operation: string, body: object) => {
    const response = await postJson(`${accounts}/accounts:${operation}?key=${apiKey}`, body, {timeoutMs});
    if (!response.ok) throw new Error(`Custom token: status ${response.status}`);
    return response.json<Answer>();
  };
  const {idToken} = await ask<{idToken: string}>('signInWithCustomToken', {token, returnSecureToken: true});
  const {users} = await ask<{users: [{localId: string; email?: string}]}>('lookup', {idToken});
  const [{localId: uid, email}] = users;
  const path = `projects/${projectId}/databases/(default)/documents/users/${uid}`;
  const isForGuest = readClaims(idToken).forGuest === true;
  return {uid, email: email ?? (await readEmail(path, idToken)), idToken, isForGuest};
}

/** Nobody but its owner may read it. */
async function readEmail(path: string, idToken: string) {
  const response = await sendHttpRequest({
    url: `${documents}/${path}?mask.fieldPaths=email`,
    headers: {Authorization: `Bearer ${idToken}`},
    timeoutMs,
  });
  if (response.status === 404) return null;
  if (!response.ok) throw new Error(`User document: status ${response.status}`);
  const {fields} = await response.json<{fields?: {email?: {stringValue?: string}}}>();
  return fields?.email?.stringValue ?? null;
}
