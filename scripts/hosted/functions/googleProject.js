import {execFileSync} from 'node:child_process';

const {
  FIREBASE_PROJECT_ID: project,
  FIREBASE_API_KEY: apiKey,
  FIRESTORE_EMULATOR_HOST: documentsEmulator,
  FIREBASE_AUTH_EMULATOR_HOST: accountsEmulator,
} = process.env;

const identity = 'identitytoolkit.googleapis.com/v1';
const accounts = accountsEmulator ? `http://${accountsEmulator}/${identity}` : `https://${identity}`;
const documents = documentsEmulator
  ? `http://${documentsEmulator}/v1`
  : 'https://firestore.googleapis.com/v1';
export const database = `projects/${project}/databases/(default)/documents`;

const TOKEN_LIFE_MS = 30 * 60 * 1000;
let known = {until: 0};

/** Of the project itself: a server of the project's has one, elsewhere whoever is signed in to gcloud. */
async function getProjectToken() {
  if (documentsEmulator || accountsEmulator) return 'owner';
  if (known.until < Date.now()) known = {token: await askForToken(), until: Date.now() + TOKEN_LIFE_MS};
  return known.token;
}

async function askForToken() {
  const server = 'http://metadata.google.internal/computeMetadata/v1/instance/service-accounts/default/token';
  try {
    const response = await fetch(server, {headers: {'Metadata-Flavor': 'Google'}});
    return (await response.json()).access_token;
  } catch {
    return execFileSync('gcloud', ['auth', 'print-access-token'], {encoding: 'utf8'}).trim();
  }
}

async function ask(url, body, headers) {
  const response = await fetch(url, {
    method: 'POST',
    headers: {'Content-Type': 'application/json', ...headers},
    body: JSON.stringify(body),
  });
  const answer = await response.json();
  if (!response.ok) throw Object.assign(new Error(JSON.stringify(answer)), {status: response.status});
  return answer;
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

/** Those that have one of the e-mail addresses or identities. */
export async function findAccounts(wanted) {
  const {users = []} = await askAsProject(`${accounts}/projects/${project}/accounts:lookup`, wanted);
  return users;
}

export const removeAccount = localId =>
  askAsProject(`${accounts}/projects/${project}/accounts:delete`, {localId});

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
