import type {Fields} from '../../documents/DocumentDatabase';
import {accounts, tokens} from '../auth/accounts';
import {provesEmail, readIdentity} from '../auth/identityTokens';
import {documentControls} from '../documents/localDocuments';
import {forUsers, type FunctionHandler} from './functionServer';
import {phoneControls} from './phoneFunctions';

/** Says what to do with an identity at a provider. It is the identity's own token that asks. */
const linkProvider: FunctionHandler = ({headers, body: {providerId}}) => {
  const token = /^Bearer (.+)$/.exec(headers.get('Authorization') ?? '')?.[1];
  if (!token || typeof providerId !== 'string') return {status: 400, body: {error: 'INVALID_REQUEST'}};
  const {id, email} = readIdentity(token);
  // Anybody can make up the token: whose the identity is isn't told.
  if (accounts.byIdentity(providerId, id)) return {body: {type: 'SIGN_IN'}};
  const namesake = email === undefined ? undefined : accounts.byEmail(email);
  if (!namesake) return {body: {type: 'LINK'}};
  const mayEnter = provesEmail(providerId) && !namesake.providers.password;
  return {body: mayEnter ? {type: 'SIGN_IN'} : {type: 'FORCE_EMAIL_LOGIN', email}};
};

/** What a viewer gathers: the collections below their documents. Which terms were agreed to stays with each account. */
const GATHERED = [
  'users/*/savedSeries',
  'users/*/likedSeries',
  'users/*/ageConfirmedSeriesIds',
  'users/*/finishedEpisodesEvents',
  'continueWatching/*/series',
  'finishedSeries/*/series',
];

const timeOf = ({updatedAt, addedAt}: Fields) => String(updatedAt ?? addedAt ?? '');

/** Copies a collection into that of another account, whose own documents stay unless they are older. */
async function moveCollection(from: string, to: string, toId = (id: string) => id) {
  for (const [id, fields] of await documentControls.list(from)) {
    const path = `${to}/${toId(id)}`;
    const own = await documentControls.get(path);
    if (fields && (!own || timeOf(fields) > timeOf(own))) await documentControls.set(path, fields);
    await moveCollection(`${from}/${id}/episodes`, `${path}/episodes`);
  }
}

/** Only who holds the tokens of both accounts may bring them together. */
const userDataTransfer = forUsers(async ({uid, body: {sourceUid, sourceToken}}) => {
  const source = typeof sourceToken === 'string' ? tokens.find('id', sourceToken) : undefined;
  if (!source || source.isExpired || source.uid !== sourceUid || !accounts.get(source.uid)?.isAnonymous)
    return {status: 403, body: {error: 'FORBIDDEN'}};
  for (const collection of GATHERED) {
    const [from, to] = [collection.replace('*', source.uid), collection.replace('*', uid)];
    await moveCollection(from, to, id => (id === source.uid ? uid : id));
  }
  phoneControls.move(source.uid, uid);
  return {body: {success: true}};
});

export const signInFunctions = {linkProvider, userDataTransfer} satisfies Record<string, FunctionHandler>;
