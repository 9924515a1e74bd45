/** @jest-environment node */
import {linkProvider} from './functions/linkProvider';
import {restoreFunctions} from './functions/restoreFunctions';
import {viewerFunctions} from './functions/viewerFunctions';

type Identity = {providerId: string; rawId: string};
type Account = {localId: string; email?: string; providerUserInfo?: Identity[]};
type Lookup = {idToken?: string; localId?: string[]; email?: string[]; federatedUserId?: Identity[]};
type Document = {name: string; fields?: object};
type Write = {update?: Document; delete?: string};

/**
 * Documents are keyed by their full resource name. The word undefined is what a template string
 * prints for a project id that isn't set.
 */
const ROOT = 'projects/undefined/databases/(default)/documents/';
const accounts = new Map<string, Account>();
const documents = new Map<string, Document>();
/**
 * While true, each commit is answered with 503, as if the database were down.
 */
let isDatabaseAway = false;
/**
 * Runs right after an account has been removed, before the removal is answered, so a test can act
 * at that very moment.
 */
let onRemoval = () => {};

const add = (path: string) => documents.set(ROOT + path, {name: ROOT + path});
const paths = () => [...documents.keys()].map(name => name.slice(ROOT.length));

/** The project's own, as far as they are asked. ID tokens are the ids here. */
const services: Record<string, (body: never, url: string) => unknown> = {
  // An account matches by id, by address or by provider identity. Of the identities asked for,
  // only the first counts, and only its rawId is compared, not the provider.
  lookup: ({idToken, localId, email, federatedUserId}: Lookup) => ({
    users: [...accounts.values()].filter(
      account =>
        [idToken, ...(localId ?? [])].includes(account.localId) ||
        email?.includes(account.email ?? '') ||
        account.providerUserInfo?.some(({rawId}) => rawId === federatedUserId?.[0]?.rawId),
    ),
  }),
  // Undefined stands for an account that is already gone; the fetch below turns it into a 400 with
  // USER_NOT_FOUND.
  delete({localId}: Account) {
    if (!accounts.delete(localId)) return undefined;
    onRemoval();
    return {};
  },
  // The parent is what stands in the address before the last colon. With users/rosa as parent it
  // returns everything below at any depth, whatever the query says; the added slash keeps
  // users/rosa itself out.
  runQuery: (_, url) =>
    [...documents.values()]
      .filter(({name}) => name.startsWith(`${/projects.*(?=:)/.exec(url)?.[0]}/`))
      .map(document => ({document})),
  // Answers for the first name only. For a missing document found is undefined, which JSON leaves
  // out, so the entry arrives empty.
  batchGet: ({documents: [name = '']}: {documents: string[]}) => [{found: documents.get(name)}],
  // Applies the writes in order; an update replaces the whole document.
  commit({writes}: {writes: Write[]}) {
    for (const {update, delete: removed = ''} of writes)
      if (update) documents.set(update.name, update);
      else documents.delete(removed);
  },
  // The payload itself serves as the signed token, so a test can parse it and look at the claims.
  signJwt: ({payload}: {payload: string}) => ({signedJwt: payload}),
};

// Each test starts with one guest, who has neither address nor provider, and with three documents
// in two separate trees.
beforeEach(() => {
  accounts.clear();
  documents.clear();
  accounts.set('rosa', {localId: 'rosa'});
  for (const path of ['users/rosa', 'users/rosa/savedSeries/a', 'continueWatching/rosa/series/a']) add(path);
  // The service is the word after the last colon, without the query: an address ending in
  // accounts:lookup?key=x calls lookup. Services not listed above get an empty object.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const url = String(address);
    const service = /:(\w+)(\?.*)?$/.exec(url)?.[1] ?? '';
    if (service === 'commit' && isDatabaseAway) return Response.json({}, {status: 503});
    if (!services[service]) return Response.json({});
    const answer = services[service](JSON.parse(String(options?.body)) as never, url);
    if (service === 'delete' && !answer) return Response.json({error: 'USER_NOT_FOUND'}, {status: 400});
    return Response.json(answer ?? {});
  });
});

const call = (token: string, body = {}) => ({token, body});

test('a deletion that failed can be asked for again, also twice at once, and leaves nothing behind', async () => {
  const deletion = () => viewerFunctions.DELETE_USER_ACCOUNT_ENDPOINT(call('rosa'));
  // With commits failing, the deletion must reject and leave the account in place, since the
  // viewer needs it to ask again.
  isDatabaseAway = true;
  await expect(deletion()).rejects.toThrow();
  isDatabaseAway = false;
  expect(accounts.size).toBe(1);

  // Checks the order of a deletion: when the account goes, only users/rosa may be left. The
  // document added here plays a device that still writes at that moment, so the data must be
  // cleared once more afterwards.
  onRemoval = () => {
    // Every device that is signed in leaves when it goes.
    expect(paths()).toEqual(['users/rosa']);
    add('continueWatching/rosa/series/b');
  };
  // Only one of the two calls can remove the account; the other meets USER_NOT_FOUND and must
  // still report success.
  expect(await Promise.all([deletion(), deletion()])).toEqual([
    {body: {deleted: true}},
    {body: {deleted: true}},
  ]);
  expect([accounts.size, paths()]).toEqual([0, []]);
});

test('a secret brings its guest back, and nobody else', async () => {
  const restore = async (secret: string, uid = 'rosa') => {
    const {body} = await restoreFunctions.RESTORE_USER_SESSION_ENDPOINT({body: {uid, secret}});
    return body;
  };
  const register = (secret: string) => restoreFunctions.REGISTER_RESTORE_KEY_ENDPOINT(call('rosa', {secret}));
  const denied = {success: false, code: 'restore_denied'};
  expect(await restore('one')).toEqual(denied);
  await register('one');
  // The second secret replaces the first, which is denied from here on.
  await register('two');
  // The secret must not be stored in readable form.
  expect(JSON.stringify([...documents.values()])).not.toContain('two');
  expect([await restore('one'), await restore('two', 'theo')]).toEqual([denied, denied]);
  const {customToken} = (await restore('two')) as {customToken: string};
  expect(JSON.parse(customToken)).toMatchObject({uid: 'rosa', claims: {forGuest: true}});

  // A provider makes the account more than a guest's, so the secret is denied, and it stays denied
  // after the provider is gone again.
  accounts.set('rosa', {localId: 'rosa', providerUserInfo: [{providerId: 'apple.com', rawId: 'a'}]});
  expect(await restore('two')).toEqual(denied);
  accounts.set('rosa', {localId: 'rosa'});
  expect(await restore('two')).toEqual(denied);
});

// Each row gives a name, what the provider's token says and the expected answer. The same address
// mia leads to SIGN_IN when verified and to FORCE_EMAIL_LOGIN when only claimed; theo must use the
// password even with a verified address.
test.each([
  ['an identity that has an account', {sub: 'known'}, {type: 'SIGN_IN'}],
  ['the proven address of an account', {sub: 'new', email: 'mia', email_verified: true}, {type: 'SIGN_IN'}],
  ['a claimed address', {sub: 'new', email: 'mia'}, {type: 'FORCE_EMAIL_LOGIN', email: 'mia'}],
  [
    'the address of an account with a password',
    {sub: 'new', email: 'theo', email_verified: true},
    {type: 'FORCE_EMAIL_LOGIN', email: 'theo'},
  ],
  ['somebody new', {sub: 'new', email: 'nina', email_verified: true}, {type: 'LINK'}],
  ['nobody', {sub: {}}, {error: 'INVALID_REQUEST'}],
])('%s: the way in', async (_, identity, answer) => {
  // Keyed by address here, unlike the add above, which makes documents. The identity 'known'
  // belongs to apple.com though google.com is asked for; it matches because the lookup compares
  // rawId alone.
  const add = (email: string, providerId: string, rawId: string) =>
    accounts.set(email, {localId: email, email, providerUserInfo: [{providerId, rawId}]});
  add('mia', 'apple.com', 'known');
  add('theo', 'password', 'theo');
  const {body} = await linkProvider({token: JSON.stringify(identity), body: {providerId: 'google.com'}});
  expect(body).toEqual(answer);
});
