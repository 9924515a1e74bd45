import {createHmac} from 'node:crypto';

import {forAccounts} from './forAccounts.js';
import {database, findAccount, readBelow, removeAccount, write} from './googleProject.js';

const VIEWER_COLLECTIONS = ['users', 'continueWatching', 'finishedSeries'];

/** What a viewer gathers. Which terms were agreed to stays with each account. */
const isGathered = path =>
  /^(users\/[^/]+\/(savedSeries|likedSeries|ageConfirmedSeriesIds|finishedEpisodesEvents)|(continueWatching|finishedSeries)\/[^/]+\/series)\//.test(
    path,
  );

const timeOf = ({fields = {}} = {}) => Object.values(fields.updatedAt ?? fields.addedAt ?? {}).join();

/** Only who holds the tokens of both accounts may bring them together. What is newer stays. */
async function moveBelongings({account, body}) {
  const source = await findAccount(body.sourceToken);
  const isGuest = source && !source.email && !source.providerUserInfo?.length;
  if (!isGuest || source.localId !== body.sourceUid) return {status: 403, body: {error: 'FORBIDDEN'}};
  const [from, to] = [source.localId, account.localId];
  for (const collection of VIEWER_COLLECTIONS) {
    const own = new Map((await readBelow(`${collection}/${to}`)).map(document => [document.name, document]));
    const writes = (await readBelow(`${collection}/${from}`))
      .filter(({name}) => isGathered(name.slice(database.length + 1)))
      // Some documents have their viewer's id themselves.
      .map(({name, fields}) => ({name: name.replaceAll(`/${from}`, `/${to}`), fields}))
      .filter(document => !own.has(document.name) || timeOf(document) > timeOf(own.get(document.name)))
      .map(update => ({update}));
    await write(writes);
  }
  return {body: {success: true}};
}

/** All but the document `users/{viewer}`: devices that are signed in leave when that goes. */
async function removeBelongings(viewer) {
  for (const collection of VIEWER_COLLECTIONS) {
    const names = (await readBelow(`${collection}/${viewer}`)).map(({name}) => name);
    if (collection !== 'users') names.push(`${database}/${collection}/${viewer}`);
    await write(names.map(name => ({delete: name})));
  }
}

/** As long as the account is there, a deletion that has failed can be asked for again. */
async function deleteAccount({account: {localId}}) {
  await removeBelongings(localId);
  await removeAccount(localId);
  try {
    // Devices that still used it have written some anew.
    await removeBelongings(localId);
    await write(
      [`restoreKeys/${localId}`, `users/${localId}`].map(path => ({delete: `${database}/${path}`})),
    );
  } catch (error) {
    console.error(`The account is deleted, but documents of ${localId} are left`, error);
  }
  return {body: {deleted: true}};
}

/** The support chat's own, as its settings show them. */
const chatSecrets = new Map([
  ['android', process.env.SUPPORT_CHAT_ANDROID_SECRET],
  ['web', process.env.SUPPORT_CHAT_WEB_SECRET],
]);

/** Tells the support chat that it is them: ids and e-mail addresses are known to others, too. */
function signForSupportChat({account: {localId}, body: {platform}}) {
  const secret = chatSecrets.get(platform);
  if (!secret) return {status: 404, body: {error: 'NO_SECRET'}};
  return {body: {userHash: createHmac('sha256', secret).update(localId).digest('hex')}};
}

export const viewerFunctions = {
  USER_DATA_TRANSFER_ENDPOINT: forAccounts(moveBelongings),
  DELETE_USER_ACCOUNT_ENDPOINT: forAccounts(deleteAccount),
  SUPPORT_CHAT_IDENTITY_ENDPOINT: forAccounts(signForSupportChat),
};
