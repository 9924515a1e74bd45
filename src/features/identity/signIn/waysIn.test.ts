/*
 * These tests run the ways into an account against local services and a real store, and check what
 * becomes of the viewer's belongings. A case starts from an anonymous viewer with gathered data,
 * lets one sign-in function run, then compares its outcome with the sign-in service, the store,
 * the documents and local storage. Store and services are created once and not reset between
 * tests, so accounts and linked providers carry over. This is why viewers start with a sign-out,
 * new identities get numbered ids, and the order of some steps matters.
 */
import {AppConstants} from '#/core/constants/AppConstants';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {postJson} from '#/platform/http/postJson';
import {tokens} from '#/platform/local/auth/accounts';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorLoggedIn, selectorLoginInProgress} from '#/state/identity/authSelectors';
import {setLoginInProgress} from '#/state/identity/authSlice';
import {selectorHasSeenUpdatedPoliciesModalV2, selectorUser} from '#/state/profile/userSelectors';

import {signOut} from '../account/signOut';
import {createUser} from '../account/userDocument';
import {handleEmailLogin, handleSignUpWithEmail} from './emailAccounts';
import {handleSignInWithCustomToken} from './handleSignInWithCustomToken';
import {hanldeWeb2AppLogin} from './hanldeWeb2AppLogin';
import {providers} from './providers';
import {type SignInOutcome} from './SignInOutcome';
import {signInWithProvider} from './signInWithProvider';

jest.mock('#/platform/alert/systemAlert', () => ({showSystemAlert: async () => 0}));
jest.mock('#/platform/blockStore/blockStore', () =>
  jest.requireActual('#/platform/blockStore/blockStore.web'),
);
// The demo catalogue loads with the first document.
jest.setTimeout(60 * ONE_SECOND_IN_MS);

const {clock, documents, http, providers: providerSheets} = localServices;
const {store} = createAppStore();
/**
 * This identity already has an account, so signing in with it switches accounts. Spread with
 * another id or address, it serves as a template for identities that are not this one.
 */
const gustav = {id: 'gustav', email: 'gustav@example.com', givenName: 'Gustav', familyName: null};
let count = 0;
/**
 * The counter goes up with each call, first new-1 and then new-2, so an identity used by an
 * earlier case can't come back as a known one.
 */
const newcomer = () => ({
  id: `new-${++count}`,
  email: `new-${count}@example.com`,
  givenName: 'New',
  familyName: null,
});

/**
 * The answer is given to the sheet only when the returned function runs. The table of cases is
 * built before any test starts, so answering right here would set up all the sheets at once.
 */
const google = (answer: Parameters<typeof providerSheets.answerNext>[0]) => () => {
  providerSheets.answerNext(answer);
  return signInWithProvider(providers.Google, {place: 'test'});
};
/**
 * The request is made to fail just before the sign-in, after the viewer has been prepared, so that
 * the preparation can't meet the failure.
 */
const withoutLinkProvider = (run: () => Promise<SignInOutcome>) => () => {
  http.fail('linkProvider', 'offline');
  return run();
};
/**
 * The token is made out to nina whatever address is passed. An address of somebody else therefore
 * gives a link whose two halves disagree, and a negative life gives one that has already expired.
 */
const webLink = (email: string, life?: number) => () =>
  handleSignInWithCustomToken({}, {email, customToken: tokens.createCustomToken('nina', life)});
const signUp = (email: string) => () => handleSignUpWithEmail({}, email, 'secret', 0);
const logIn = (password: string) => () => handleEmailLogin({}, 'ben@example.com', password);

/** An anonymous viewer who has saved a series, watched one and confirmed their age. */
async function startAsUsedViewer() {
  // The previous test may have left a member signed in. Signing out first makes the anonymous
  // sign-in give a new uid with nothing gathered yet.
  await store.dispatch(signOut());
  const {uid} = await authService.signInAnonymously();
  await store.dispatch(createUser({userId: uid, displayName: null, email: null, isAnonymousCreate: true}));
  const updatedAt = new Date().toISOString();
  await documents.set(`users/${uid}/savedSeries/saved`, {id: 'saved', addedAt: updatedAt});
  await documents.set(`continueWatching/${uid}/series/seen`, {videoId: 'seen', updatedAt});
  await documents.set(`continueWatching/${uid}/series/seen/episodes/one`, {time: 12, updatedAt});
  await documents.set(`users/${uid}/ageConfirmedSeriesIds/adult`, {id: 'adult'});
  // Unlike the documents above, this entry is kept on the device and not under a uid, so a change
  // of account could lose it in a different way.
  LocalStorage.saveToStorage('highlightedWatched', '["seen"]');
  return uid;
}

/**
 * The results come in the order of the paths, which the expectation in the test relies on. The uid
 * is that of whoever is signed in by then, so after a switch it reads the account's own documents.
 */
const readGathered = (uid: string) =>
  Promise.all(
    [
      `users/${uid}/savedSeries/saved`,
      `continueWatching/${uid}/series/seen/episodes/one`,
      `users/${uid}/ageConfirmedSeriesIds/adult`,
    ].map(path => documents.get(path)),
  );

// The expected outcome decides the rest of the checks. With 'kept' the uid stays and the viewer is
// logged in, with 'switched' the uid is another one and the viewer is logged in, and with the
// other kinds the guest stays as they were. The capital letter in Nina's address is deliberate
// input: the link still has to open her account.
test.each<[string, () => Promise<SignInOutcome>, SignInOutcome]>([
  ['a new identity', () => google(newcomer())(), {kind: 'kept'}],
  ['an identity with an account', google(gustav), {kind: 'switched'}],
  ['a new identity, link provider away', withoutLinkProvider(() => google(newcomer())()), {kind: 'kept'}],
  ['a known identity, link provider away', withoutLinkProvider(google(gustav)), {kind: 'switched'}],
  [
    'an identity whose e-mail has a password',
    google({...gustav, id: 'other', email: 'rosa@example.com'}),
    {kind: 'emailLoginNeeded', email: 'rosa@example.com'},
  ],
  ['a provider sheet that is left', google('cancelled'), {kind: 'cancelled'}],
  ['a provider that is away', google('failed'), {kind: 'failed'}],
  ['a new e-mail', signUp('first@example.com'), {kind: 'kept'}],
  ['a new account with a taken e-mail', signUp('ben@example.com'), {kind: 'refused', reason: 'emailInUse'}],
  ['a password', logIn('popcorn-please'), {kind: 'switched'}],
  ['a wrong password', logIn('popcorn'), {kind: 'refused', reason: 'wrongCredentials'}],
  ['a link of the web site', webLink('Nina@example.com'), {kind: 'switched'}],
  ['a link to another account than it names', webLink('ben@example.com'), {kind: 'failed'}],
  ['an expired link', webLink('nina@example.com', -1), {kind: 'failed'}],
])('%s: what the viewer gathered is still theirs', async (_, signIn, outcome) => {
  const before = await startAsUsedViewer();
  expect(await signIn()).toEqual(outcome);

  const {uid} = authService.currentUser()!;
  const isSignedIn = ['kept', 'switched'].includes(outcome.kind);
  // Both sides are booleans. For 'refused' the uid is still the one from before, so true is
  // compared with true; for 'switched' it has to be false on both sides.
  expect(uid === before).toBe(outcome.kind !== 'switched');
  expect(selectorUser(store.getState())?.userId).toBe(uid);
  expect(selectorLoggedIn(store.getState())).toBe(isSignedIn);
  // This holds for cancelled and failed sign-ins too. A flag left on would make takeStep in
  // provideViewer return without doing anything.
  expect(selectorLoginInProgress(store.getState())).toBe(false);
  // Terms are agreed to by the account, not by whoever used the phone before.
  expect(selectorHasSeenUpdatedPoliciesModalV2(store.getState())).toBe(outcome.kind !== 'switched');
  // Nothing is polled here, so the belongings must have arrived by the time the sign-in resolves.
  // A move that merely goes on in the background would fail the 'switched' cases.
  expect(await readGathered(uid)).toEqual([
    expect.objectContaining({id: 'saved'}),
    expect.objectContaining({time: 12}),
    {id: 'adult'},
  ]);
  expect(LocalStorage.getString('highlightedWatched')).toBe('["seen"]');
});

// Counterpart to the test above: a guest's data follows them into an account, but a member's data
// must not follow the next viewer out of it.
test.each([
  ['signs out', () => store.dispatch(signOut())],
  ['signs in to another account', logIn('popcorn-please')],
])("what a member has watched is nobody else's when they %s", async (_, leave) => {
  await startAsUsedViewer();
  await google(gustav)();
  // Both entries are written after gustav has come in, so they date from his session. The first
  // must go when he leaves, while the second has to outlast the change of account.
  LocalStorage.saveToStorage('exploreFreezeSessionsV1', '{"shownVideoIds":["clip"]}');
  LocalStorage.saveToStorage('swipeUpShowed', true);
  await leave();
  expect(LocalStorage.contains('exploreFreezeSessionsV1')).toBe(false);
  expect(LocalStorage.getBoolean('swipeUpShowed')).toBe(true);
});

test('nobody gets the belongings of an account without its own token', async () => {
  const victim = await startAsUsedViewer();
  await google(gustav)();
  // The token belongs to gustav, who is signed in now, while the body names the guest from before.
  // Knowing a uid must not be enough to have its belongings moved.
  const answer = await postJson(
    AppConstants.USER_DATA_TRANSFER_ENDPOINT,
    {sourceUid: victim},
    {token: await authService.getIdToken(), timeoutMs: ONE_SECOND_IN_MS},
  );
  expect(answer.status).toBe(403);
});

test('an address has one account, which opens to who proves that it is theirs', async () => {
  // The default is evaluated at each call, so every Google identity made here has an id not seen
  // before and can find an account by its address alone. When a way in is passed, the address is
  // ignored, hence the empty strings below.
  const enterAs = async (email: string, ask = google({...gustav, id: `google-${++count}`, email})) => {
    await startAsUsedViewer();
    await ask();
    return authService.currentUser();
  };
  expect(await enterAs('anton@example.com')).toMatchObject({uid: 'anton'});
  const byFacebook = () => {
    providerSheets.answerNext({...gustav, id: 'unproven', email: 'anton@example.com'});
    return signInWithProvider(providers.Facebook, {});
  };
  // The same address coming from Facebook doesn't open anton's account, so the viewer remains the
  // guest they were.
  expect(await enterAs('anton@example.com', byFacebook)).toMatchObject({isAnonymous: true});

  // Signing up with a password claims the address without proof. When Google vouches for it later,
  // the same uid opens but the password is gone: the list of providers has to match exactly. It
  // must work even with the link request offline.
  const claimed = await enterAs('', signUp('claimed@example.com'));
  const owner = google({...gustav, id: 'owner', email: 'claimed@example.com'});
  expect(await enterAs('', withoutLinkProvider(owner))).toMatchObject({
    uid: claimed?.uid,
    providerIds: ['google.com'],
  });
});

test('no login link opens the account of a guest who claims an address', async () => {
  const email = 'victim@example.com';
  // Another guest is signed in before the link is opened, so the link can't succeed merely because
  // its account is the current one.
  const open = async (customToken: string) => {
    await startAsUsedViewer();
    return handleSignInWithCustomToken({}, {email, customToken});
  };
  const guest = await startAsUsedViewer();
  // Guests can write an address into their own document. A link naming that address and the
  // guest's uid must still fail, as the document proves nothing.
  await documents.set(`users/${guest}`, {userId: guest, email});
  expect(await open(tokens.createCustomToken(guest))).toEqual({kind: 'failed'});

  const later = await startAsUsedViewer();
  // The token is made while the account is still a guest's. Signing up keeps the uid and adds the
  // address, yet the older token must not open what has become a full account.
  const token = tokens.createGuestToken(later);
  expect(await signUp(email)()).toEqual({kind: 'kept'});
  expect(await open(token)).toEqual({kind: 'failed'});
});

test('a link of the web site signs nobody in unasked, and leads on where they are signed in already', async () => {
  const guest = await startAsUsedViewer();
  const follow = async (email: string, life?: number) => {
    const [successCb, failedCb] = [jest.fn(), jest.fn()];
    const customToken = tokens.createCustomToken('nina', life);
    await hanldeWeb2AppLogin({email, customToken, successCb, failedCb});
    // The pair counts the calls of success and failure. A result of [0, 0] means that the link was
    // fine but neither callback ran.
    return [successCb.mock.calls.length, failedCb.mock.calls.length];
  };
  expect(await follow('nina@example.com', -1)).toEqual([0, 1]);
  expect(await follow('ben@example.com')).toEqual([0, 1]);
  expect(await follow('nina@example.com')).toEqual([0, 0]);

  store.dispatch(setLoginInProgress(true));
  // The promise is kept and awaited later, so that the clock can move while the link is being
  // handled.
  const whileSigningIn = follow('nina@example.com');
  // No curtain is up: from now on it waits for the viewer.
  await clock.advance(0);
  await clock.advance(15 * ONE_SECOND_IN_MS);
  expect(await whileSigningIn).toEqual([1, 0]);
  // The flag belongs to the sign-in under way, so the link must leave it on. The test then clears
  // it itself because the store is shared with the tests that follow.
  expect(selectorLoginInProgress(store.getState())).toBe(true);
  store.dispatch(setLoginInProgress(false));
  expect(authService.currentUser()?.uid).toBe(guest);

  await webLink('nina@example.com')();
  expect(await follow('nina@example.com')).toEqual([1, 0]);
});

test('an identity that waits for its own account gets into no other one', async () => {
  const facebook = (id: string) => {
    providerSheets.answerNext({...gustav, id, email: 'ben@example.com'});
    return signInWithProvider(providers.Facebook, {});
  };
  const providersOf = (email: string) => authService.fetchSignInMethodsForEmail(email);

  await startAsUsedViewer();
  expect(await facebook('left')).toEqual({kind: 'emailLoginNeeded', email: 'ben@example.com'});
  // Ben's address is waiting for its password, but the login goes to nina. The Facebook identity
  // must not end up linked to her account.
  await handleEmailLogin({}, 'nina@example.com', 'popcorn-please');
  expect(await providersOf('nina@example.com')).toEqual(['password']);

  await startAsUsedViewer();
  await facebook('left');
  // A new viewer comes between the Facebook attempt and the login. What was waiting belonged to
  // the previous one, so even the right account gets no new provider.
  await startAsUsedViewer();
  await logIn('popcorn-please')();
  expect(await providersOf('ben@example.com')).toEqual(['password']);

  // This case has to come last: it links Facebook to ben for good, and the check above expects him
  // to have a password only.
  await startAsUsedViewer();
  await facebook('own');
  await logIn('popcorn-please')();
  expect(await providersOf('ben@example.com')).toEqual(['password', 'facebook.com']);
});
