import {waitFor} from '@testing-library/react-native';

import {ONE_HOUR_IN_MS, ONE_MINUTE_IN_MS, ONE_SECOND_IN_MS} from '#/core/constants/time';
import {setConfigOverride} from '#/core/storage/configOverrides';
import {blockStore} from '#/platform/blockStore/blockStore';
import {accounts, tokens} from '#/platform/local/auth/accounts';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {signOut} from '../account/signOut';
import {createUser} from '../account/userDocument';
import {persistRestoreKeys} from '../restore/persistRestoreKeys';
import {restoreEntries} from '../restore/restoreEntries';
import {handleEmailLogin, handleSignUpWithEmail} from '../signIn/emailAccounts';
import {handleSignInWithCustomToken} from '../signIn/handleSignInWithCustomToken';
import {hanldeWeb2AppLogin} from '../signIn/hanldeWeb2AppLogin';
import {providers} from '../signIn/providers';
import {signInWithProvider} from '../signIn/signInWithProvider';
import {askForEarlierAccount} from '../startup/askForEarlierAccount';
import {beginViewerStart, provideViewer} from '../startup/provideViewer';
import {guestKeys} from './guestKeys';
import {finishLeaving, leaveGuest} from './leaveGuest';

jest.mock('#/platform/alert/systemAlert', () => ({showSystemAlert: async () => 0}));
jest.mock('#/platform/blockStore/blockStore', () =>
  jest.requireActual('#/platform/blockStore/blockStore.web'),
);
jest.setTimeout(60 * ONE_SECOND_IN_MS);

const {clock, documents, http, providers: sheets} = localServices;
const TRANSFER = 'userDataTransfer';
let app = createAppStore();
let count = 0;

beforeEach(() => setConfigOverride('enable_android_restore', 'true'));
afterEach(() => {
  jest.restoreAllMocks();
  http.reset();
});

async function startAsGuest(savedId: string) {
  if (authService.currentUser()) await app.store.dispatch(signOut());
  const {uid} = await authService.signInAnonymously();
  await app.store.dispatch(
    createUser({userId: uid, displayName: null, email: null, isAnonymousCreate: true}),
  );
  await documents.set(`users/${uid}/savedSeries/${savedId}`, {id: savedId, addedAt: '2026'});
  return uid;
}

const readSavedIds = async (uid: string) => [...(await documents.list(`users/${uid}/savedSeries`)).keys()];

type Person = {id: string; email: string};

/** Somebody who has used the app before. */
async function createMember(): Promise<Person> {
  const id = `member-${++count}`;
  const email = `${id}@example.com`;
  accounts.create({uid: id, email, password: 'popcorn', providers: {password: email, 'google.com': id}});
  await documents.set(`users/${id}`, {userId: id, email});
  await documents.set(`users/${id}/savedSeries/own`, {id: 'own', addedAt: '2025'});
  return {id, email};
}

async function createNewcomer(): Promise<Person> {
  const id = `newcomer-${++count}`;
  return {id, email: `${id}@example.com`};
}

function google({id, email}: Person) {
  sheets.answerNext({id, email, givenName: 'Some', familyName: 'Body'});
  return signInWithProvider(providers.Google, {});
}
const webLink = ({id, email}: Person) =>
  handleSignInWithCustomToken({}, {email, customToken: tokens.createCustomToken(id)});
const logIn = ({email}: Person) => handleEmailLogin({}, email, 'popcorn');
const signUp = ({email}: Person) => handleSignUpWithEmail({}, email, 'popcorn', 0);

/** The app ends without a word, and starts with what it has saved. */
function closeAndOpen() {
  app.saveNow();
  clock.stopTimers();
  app = createAppStore();
  beginViewerStart();
  provideViewer();
}

/** The sign-in service does its part, and the app hears no more of it. */
function closeBeforeAnswer() {
  for (const method of ['linkWithCredential', 'signInWithCredential', 'signInWithCustomToken'] as const) {
    const ask = authService[method] as (argument: unknown) => Promise<unknown>;
    jest.spyOn(authService, method).mockImplementation(async (argument: unknown) => {
      await ask(argument);
      setTimeout(closeAndOpen);
      return new Promise<never>(() => {});
    });
  }
}

type Way = {way: string; createPerson: () => Promise<Person>; signIn: (person: Person) => Promise<unknown>};
const ways: Way[] = [
  {way: 'a new identity', createPerson: createNewcomer, signIn: google},
  {way: 'a known identity', createPerson: createMember, signIn: google},
  {way: 'a new e-mail', createPerson: createNewcomer, signIn: signUp},
  {way: 'a password', createPerson: createMember, signIn: logIn},
  {way: 'a link of the web site', createPerson: createMember, signIn: webLink},
];

type Moment = {moment: string; prepare?: () => void; goOn?: () => Promise<void> | void};
const moments: Moment[] = [
  {moment: 'a proxy refuses once', prepare: () => http.fail(TRANSFER, 403)},
  {
    moment: 'the service is away for a minute',
    prepare: () => http.fail(TRANSFER, 503, Infinity),
    async goOn() {
      await clock.advance(ONE_MINUTE_IN_MS);
      http.reset();
    },
  },
  {
    moment: 'the app is closed while the service is away',
    prepare: () => http.fail(TRANSFER, 'offline', 2),
    goOn: closeAndOpen,
  },
  {moment: 'the app is closed before it hears of the sign-in', prepare: closeBeforeAnswer},
];

test.each(ways.flatMap(way => moments.map(moment => ({...way, ...moment}))))(
  '$way, $moment: everything is in the account, and nothing of anybody else',
  async ({createPerson, signIn, prepare, goOn}) => {
    await startAsGuest('mine');
    const person = await createPerson();
    prepare?.();
    const end = signIn(person);
    if (prepare !== closeBeforeAnswer) await end;
    await goOn?.();

    let seconds = 0;
    await waitFor(
      async () => {
        await clock.advance(ONE_SECOND_IN_MS);
        expect(++seconds).toBeLessThanOrEqual(60);
        const account = authService.currentUser()!;
        expect(account.email).toBe(person.email);
        expect(selectorUser(app.store.getState())?.userId).toBe(account.uid);
        expect(selectorLoggedIn(app.store.getState())).toBe(true);
        expect(await readSavedIds(account.uid)).toEqual(
          createPerson === createMember ? ['own', 'mine'] : ['mine'],
        );
        expect(await documents.get(`users/${account.uid}`)).toMatchObject({email: person.email});
      },
      {timeout: 10 * ONE_SECOND_IN_MS, interval: 5},
    );
  },
);

test('a link that starts the app anew after it was closed during the sign-in finds its viewer there', async () => {
  const guest = await startAsGuest('mine');
  const {id, email} = await createMember();
  const customToken = tokens.createCustomToken(id);
  void leaveGuest(guest, async () => {
    await authService.signInWithCustomToken(customToken);
    return new Promise<never>(() => {});
  });
  await waitFor(() => expect(authService.currentUser()?.uid).toBe(id));
  app.saveNow();
  app = createAppStore();
  beginViewerStart();
  const successCb = jest.fn();
  const end = hanldeWeb2AppLogin({email, customToken, successCb});
  // The sign-in service takes a moment to know who is there.
  await new Promise(setImmediate);
  provideViewer();
  await end;
  expect(successCb).toHaveBeenCalledTimes(1);
  await waitFor(async () => expect(await readSavedIds(id)).toEqual(['own', 'mine']));
});

test('a window of the app that starts during a sign-in takes nothing from the guest', async () => {
  const guest = await startAsGuest('mine');
  const {id, email} = await createMember();
  const ask = authService.signInWithCredential;
  jest.spyOn(authService, 'signInWithCredential').mockImplementation(async credential => {
    finishLeaving(guest);
    return ask(credential);
  });
  await logIn({id, email});
  expect(await readSavedIds(id)).toEqual(['own', 'mine']);
});

test('nothing that speaks for a guest stays on the device once their belongings have followed', async () => {
  const guest = await startAsGuest('mine');
  const {id, email} = await createMember();
  http.fail(TRANSFER, 503);
  http.hold('registerRestoreKey');
  await logIn({id, email});
  await waitFor(async () => {
    await clock.advance(ONE_SECOND_IN_MS);
    expect(await readSavedIds(id)).toEqual(['own', 'mine']);
  });
  http.release('registerRestoreKey');
  await waitFor(() =>
    expect(http.requests()).toContainEqual(
      expect.objectContaining({path: 'registerRestoreKey', status: 200}),
    ),
  );
  await new Promise(setImmediate);
  expect(guestKeys.read(guest)).toBeUndefined();
});

test('what guests left waits for hours, over sign-outs, each for the account that they signed in to', async () => {
  const members = [await createMember(), await createMember()] as const;
  http.fail(TRANSFER, 503, Infinity);
  const first = await startAsGuest('first');
  await persistRestoreKeys();
  await logIn(members[0]);
  await startAsGuest('second');
  // Also while nobody is brought back after a reinstall.
  setConfigOverride('enable_android_restore', 'false');
  await logIn(members[1]);
  await clock.advance(3 * ONE_HOUR_IN_MS);
  setConfigOverride('enable_android_restore', 'true');
  // After a reinstall the first guest would be back.
  expect(await blockStore?.retrieve('com.tornivelas.restore.v1')).toContain(first);

  http.reset();
  for (const [index, saved] of ['first', 'second'].entries()) {
    await app.store.dispatch(signOut());
    await authService.signInAnonymously();
    await logIn(members[index]!);
    expect(await readSavedIds(members[index]!.id)).toEqual(['own', saved]);
  }
  expect(await blockStore?.retrieve('com.tornivelas.restore.v1')).toBeNull();
});

test('the account from before a reinstall is asked for until the service has answered', async () => {
  const before = await startAsGuest('before');
  await persistRestoreKeys();
  localServices.reinstall();
  app = createAppStore();
  http.fail('restoreUserSession', 500, 2);
  // The second request comes after a short pause.
  clock.startTime();
  expect(await askForEarlierAccount()).toBe('unavailable');

  await startAsGuest('meanwhile');
  expect(await askForEarlierAccount()).toBe('restored');
  expect(authService.currentUser()?.uid).toBe(before);
  expect(selectorLoggedIn(app.store.getState())).toBe(false);
  expect(await readSavedIds(before)).toEqual(['before', 'meanwhile']);
  expect(restoreEntries.unanswered.read()).toBeUndefined();
});
