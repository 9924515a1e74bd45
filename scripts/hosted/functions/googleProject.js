import {execFileSync} from 'node:child_process';

const {
  FIREBASE_PROJECT_ID: project,
  FIREBASE_API_KEY: apiKey,
  FIRESTORE_EMULATOR_HOST: documentsEmulator,
  FIREBASE_AUTH_EMULATOR_HOST: accountsEmulator,
} = process.env;

const identity = 'identitytoolkit.googleapis.com/v1';
const accounts = accountsEmulator ? `http://${accountsEmulator}/${identity}` : `https://${identity}`;
export const documents = documentsEmulator
  ? `http://${documentsEmulator}/v1`
  : 'https://firestore.googleapis.com/v1';
export const database = `projects/${project}/databases/(default)/documents`;

const MINUTE_MS = 60 * 1000;
let known = {until: 0};

/** Of the project itself: a server of the project's has one, elsewhere whoever is signed in to gcloud. */
async function getProjectToken() {
  if (documentsEmulator || accountsEmulator) return 'owner';
  if (known.until < Date.now()) known = await askForToken();
  return known.token;
}

/** The host's own answers about the account that this server runs as. */
async function askHost(question) {
  const host = 'http://metadata.google.internal/computeMetadata/v1/instance/service-accounts/default';
  const response = await fetch(`${host}/${question}`, {headers: {'Metadata-Flavor': 'Google'}});
  return response.text();
}

/** It may have been handed out before, and end soon. */
async function askForToken() {
  try {
    const {access_token: token, expires_in: seconds} = JSON.parse(await askHost('token'));
    return {token, until: Date.now() + seconds * 1000 - MINUTE_MS};
  } catch {
    const token = execFileSync('gcloud', ['auth', 'print-access-token'], {encoding: 'utf8'}).trim();
    return {token, until: Date.now() + MINUTE_MS};
  }
}

/** Fails with what the service says, be it a page of a server before it. */
export async function ask(url, body, headers) {
  const response = await fetch(url, {
    method: 'POST',
    headers: {'Content-Type': 'application/json', ...headers},
    body: JSON.stringify(body),
  });
  if (!response.ok) throw Object.assign(new Error(await response.text()), {status: response.status});
  return response.json();
}

const askAsProject = async (url, body) =>
  ask(url, body, {Authorization: `Bearer ${await getProjectToken()}`});

/** Whose ID token it is; nothing when it has expired, or the account is gone. */
export async function findAccount(idToken) {
  try {
    const {users} = await ask(`${accounts}/accounts:lookup?key=${apiKey}`, {idToken});
    return users?.[0];
  } catch (error) {
    if (error.status === 400) return undefined;
    throw error;
  }
}

/** Those that have one of the ids, e-mail addresses or identities. */
export async function findAccounts(wanted) {
  const {users = []} = await askAsProject(`${accounts}/projects/${project}/accounts:lookup`, wanted);
  return users;
}

/** Somebody else may have removed it meanwhile. */
export async function removeAccount(localId) {
  try {
    await askAsProject(`${accounts}/projects/${project}/accounts:delete`, {localId});
  } catch (error) {
    if (!error.message.includes('USER_NOT_FOUND')) throw error;
  }
}

const CUSTOM_TOKEN_LIFE_S = 60 * 60;

/** Signs in to the account. Its claims are found in all tokens of that sign-in. */
export async function createCustomToken(uid, claims) {
  const signer = accountsEmulator ? 'emulator' : await askHost('email');
  const iat = Math.floor(Date.now() / 1000);
  const payload = JSON.stringify({
    iss: signer,
    sub: signer,
    aud: 'https://identitytoolkit.googleapis.com/google.identity.identitytoolkit.v1.IdentityToolkit',
    iat,
    exp: iat + CUSTOM_TOKEN_LIFE_S,
    uid,
    claims,
  });
  // The emulator believes tokens that nobody has signed.
  if (accountsEmulator)
    return `${['{"alg":"none"}', payload].map(part => Buffer.from(part).toString('base64url')).join('.')}.`;
  const credentials = `https://iamcredentials.googleapis.com/v1/projects/-/serviceAccounts/${signer}`;
  return (await askAsProject(`${credentials}:signJwt`, {payload})).signedJwt;
}

/** One document, if it exists. */
export async function read(path) {
  const names = [`${database}/${path}`];
  const [{found}] = await askAsProject(`${documents}/${database}:batchGet`, {documents: names});
  return found;
}

/** All documents below another one, at any depth. */
export async function readBelow(path) {
  const structuredQuery = {from: [{allDescendants: true}]};
  const answers = await askAsProject(`${documents}/${database}/${path}:runQuery`, {structuredQuery});
  return answers.flatMap(({document}) => document ?? []);
}

const LARGEST_COMMIT = 400;

export async function write(writes) {
  for (let start = 0; start < writes.length; start += LARGEST_COMMIT)
    await askAsProject(`${documents}/${database}:commit`, {
      writes: writes.slice(start, start + LARGEST_COMMIT),
    });
}
