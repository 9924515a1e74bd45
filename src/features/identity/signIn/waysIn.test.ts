import {waitFor} from '@testing-library/react-native';

import {AppConstants} from '#/core/constants/AppConstants';
import {ONE_MINUTE_IN_MS, ONE_SECOND_IN_MS} from '#/core/constants/time';
import {postJson} from '#/platform/http/postJson';
import {tokens} from '#/platform/local/auth/accounts';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorLoggedIn, selectorLoginInProgress} from '#/state/identity/authSelectors';
import {selectorHasSeenUpdatedPoliciesModalV2, selectorUser} from '#/state/profile/userSelectors';

import {signOut} from '../account/signOut';
import {createUser} from '../account/userDocument';
import {persistRestoreKeys} from '../restore/persistRestoreKeys';
import {beginViewerStart, provideViewer} from '../startup/provideViewer';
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
const gustav = {id: 'gustav', email: 'gustav@example.com', givenName: 'Gustav', familyName: null};
let count = 0;
const newcomer = () => ({
  id: `new-${++count}`,
  email: `new-${count}@example.com`,
  givenName: 'New',
  familyName: null,
});

const google = (answer: Parameters<typeof providerSheets.answerNext>[0]) => () => {
  providerSheets.answerNext(answer);
  return signInWithProvider(providers.Google, {place: 'test'});
};
const withoutLinkProvider = (run: () => Promise<SignInOutcome>) => () => {
  http.fail('linkProvider', 'offline');
  return run();
};
const webLink = (life?: number) => () =>
  handleSignInWithCustomToken({}, tokens.createCustomToken('nina', life));
const signUp = (email: string) => () => handleSignUpWithEmail({}, email, 'secret', 0);
const logIn = (password: string) => () => handleEmailLogin({}, 'ben@example.com', password);

/** An anonymous viewer who has saved a series, watched one and confirmed their age. */
async function startAsUsedViewer() {
  await store.dispatch(signOut());
  const {uid} = await authService.signInAnonymously();
  await store.dispatch(createUser({userId: uid, displayName: null, email: null, isAnonymousCreate: true}));
  const updatedAt = new Date().toISOString();
  await documents.set(`users/${uid}/savedSeries/saved`, {id: 'saved', addedAt: updatedAt});
  await documents.set(`continueWatching/${uid}/series/seen`, {videoId: 'seen', updatedAt});
  await documents.set(`continueWatching/${uid}/series/seen/episodes/one`, {time: 12, updatedAt});
  await documents.set(`users/${uid}/ageConfirmedSeriesIds/adult`, {id: 'adult'});
  return uid;
}

const readGathered = (uid: string) =>
  Promise.all(
    [
      `users/${uid}/savedSeries/saved`,
      `continueWatching/${uid}/series/seen/episodes/one`,
      `users/${uid}/ageConfirmedSeriesIds/adult`,
    ].map(path => documents.get(path)),
  );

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
  ['a link of the web site', webLink(), {kind: 'switched'}],
  ['an expired link', webLink(-1), {kind: 'failed'}],
])('%s: what the viewer gathered is still theirs', async (_, signIn, outcome) => {
  const before = await startAsUsedViewer();
  expect(await signIn()).toEqual(outcome);

  const {uid} = authService.currentUser()!;
  const isSignedIn = ['kept', 'switched'].includes(outcome.kind);
  expect(uid === before).toBe(outcome.kind !== 'switched');
  expect(selectorUser(store.getState())?.userId).toBe(uid);
  expect(selectorLoggedIn(store.getState())).toBe(isSignedIn);
  expect(selectorLoginInProgress(store.getState())).toBe(false);
  // Terms are agreed to by the account, not by whoever used the phone before.
  expect(selectorHasSeenUpdatedPoliciesModalV2(store.getState())).toBe(outcome.kind !== 'switched');
  expect(await readGathered(uid)).toEqual([
    expect.objectContaining({id: 'saved'}),
    expect.objectContaining({time: 12}),
    {id: 'adult'},
  ]);
});

test('what could not be moved at once follows by itself', async () => {
  const before = await startAsUsedViewer();
  await documents.set(`users/${before}/likedSeries/late`, {id: 'late'});
  http.fail('userDataTransfer', 'offline');
  expect(await google(gustav)()).toEqual({kind: 'switched'});
  expect(await documents.get('users/gustav/likedSeries/late')).toBeNull();
  await clock.advance(ONE_MINUTE_IN_MS);
  await waitFor(async () => expect(await documents.get('users/gustav/likedSeries/late')).not.toBeNull(), {
    timeout: 10 * ONE_SECOND_IN_MS,
  });
});

test('nobody gets the belongings of an account without its own token', async () => {
  const victim = await startAsUsedViewer();
  await google(gustav)();
  const answer = await postJson(
    AppConstants.USER_DATA_TRANSFER_ENDPOINT,
    {sourceUid: victim},
    {token: await authService.getIdToken(), timeoutMs: ONE_SECOND_IN_MS},
  );
  expect(answer.status).toBe(403);
});

test('a link of the web site signs in once; an expired one changes nothing', async () => {
  const before = await startAsUsedViewer();
  const login = {email: 'nina@example.com', successCb: jest.fn(), failedCb: jest.fn()};
  await hanldeWeb2AppLogin({...login, customToken: tokens.createCustomToken('nina', -1)});
  expect(login.failedCb).toHaveBeenCalledTimes(1);
  expect(authService.currentUser()?.uid).toBe(before);

  for (const _time of [1, 2])
    await hanldeWeb2AppLogin({...login, customToken: tokens.createCustomToken('nina')});
  expect(login.successCb).toHaveBeenCalledTimes(2);
  expect(authService.currentUser()?.uid).toBe('nina');
  expect(await readGathered('nina')).not.toContain(null);
});

test('an app that is closed between two accounts starts with the one before', async () => {
  const before = await startAsUsedViewer();
  await persistRestoreKeys();
  await authService.signInWithCustomToken(tokens.createCustomToken('gustav'));
  beginViewerStart();
  provideViewer();
  await waitFor(() => expect(authService.currentUser()?.uid).toBe(before), {timeout: 10 * ONE_SECOND_IN_MS});
  expect(selectorUser(store.getState())?.userId).toBe(before);
});
