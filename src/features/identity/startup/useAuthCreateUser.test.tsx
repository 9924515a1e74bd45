/*
 * These tests render the start-up hooks in a small component tree and check who ends up as the
 * viewer after launches, reinstalls, sign-outs, deletions and network failures. The tree shows the
 * uid held by the store, and a test waits until it agrees with the sign-in service. Closing saves
 * the store before unmounting, so a second launch in the same test finds the stored viewer as a
 * restarted app would. The local services hold accounts, documents and the restore slot between
 * launches and are reset after each test. Waits of the start-up code run on the local clock, which
 * the tests move themselves.
 */
import {render, screen, waitFor} from '@testing-library/react-native';
import {useEffect, useState} from 'react';
import {Text} from 'react-native';

import {ONE_MINUTE_IN_MS, ONE_SECOND_IN_MS} from '#/core/constants/time';
import {useAppSelector} from '#/core/store/hooks';
import {useNativeAttribution} from '#/features/attribution/native/useNativeAttribution';
import {blockStore} from '#/platform/blockStore/blockStore';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {tokens} from '#/platform/local/auth/accounts';
import {authService} from '#/platform/services';
import {useNetworkFlag} from '#/shell/start/useNetworkFlag';
import {useUserDocument} from '#/shell/start/useUserDocument';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorIsAppsflyerInit, selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {setReqComplete} from '#/state/app/appSlice';
import {selectorLoggedIn, selectorPendingAnonymousReset} from '#/state/identity/authSelectors';
import {toggleRemindMeSeries} from '#/state/profile/profileSlice';
import {selectorUser} from '#/state/profile/userSelectors';
import {inStore} from '#tests/inStore';

import {removeUser} from '../account/removeUser';
import {signOut} from '../account/signOut';
import {updateUser} from '../account/userDocument';
import {enterAccount} from '../signIn/enterAccount';
import {useAuthCreateUser} from './useAuthCreateUser';

jest.mock('#/platform/blockStore/blockStore', () =>
  jest.requireActual('#/platform/blockStore/blockStore.web'),
);
const {auth, clock, crashReports, documents, http, network, remoteConfig} = localServices;
const SLOT = 'com.tornivelas.restore.v1';
/**
 * An empty slot is read as an object without fields, so polling for a uid goes on instead of
 * stopping at a parse error.
 */
const readSlot = async () =>
  JSON.parse((await blockStore!.retrieve(SLOT)) ?? '{}') as {uid?: string; secret?: string};
/**
 * Accounts from before a reinstall count as well. One means that a relaunch made no duplicate, and
 * two means that exactly one fresh account was added.
 */
const countAnonymous = () => auth.accounts().filter(({isAnonymous}) => isAnonymous).length;

function Behaviours() {
  useAuthCreateUser();
  useNativeAttribution();
  useNetworkFlag();
  useUserDocument();
  return <Text>{useAppSelector(selectorUser)?.userId ?? 'nobody'}</Text>;
}

/** The component tree starts again as the app's does. */
function Root() {
  const [starts, setStarts] = useState(1);
  useEffect(() => deviceEvents.subscribe('rerenderApp', () => setStarts(count => count + 1)), []);
  // A new key makes React unmount the old component and mount another, so the hooks begin again
  // with fresh state while the modules keep theirs.
  return <Behaviours key={starts} />;
}

let close = () => {};
async function launch() {
  const {store, saveNow} = createAppStore();
  const {unmount} = render(<Root />, inStore(store));
  // Tests replace this at each launch and may call it in the middle. Saving comes before
  // unmounting so that the next launch starts from the latest state.
  close = () => {
    saveNow();
    unmount();
  };
  return store;
}

const findViewer = () =>
  waitFor(
    () => {
      const uid = authService.currentUser()?.uid;
      // Without a signed-in account the expected text is one that the tree doesn't show, so the
      // wait goes on. It ends only when store and service name the same viewer.
      expect(screen.getByText(/./)).toHaveTextContent(uid ?? 'a signed-in account');
      return uid!;
    },
    {timeout: 10 * ONE_SECOND_IN_MS},
  );

let stopTime = () => {};
function letTimePass() {
  // Each 10 real milliseconds move the local clock by a second. The 20 seconds that provideViewer
  // grants another tab's sign-in thus pass in about 200 milliseconds, well within the limit of
  // findViewer.
  const timer = setInterval(() => void clock.advance(ONE_SECOND_IN_MS), 10);
  stopTime = () => clearInterval(timer);
}

/** A viewer whose account can come back after a reinstall. */
async function launchWithRestoreSlot() {
  const store = await launch();
  const uid = await findViewer();
  store.dispatch(setReqComplete(true));
  // The slot is filled on its own time. A reinstall before it holds this uid would leave nothing
  // to restore.
  await waitFor(async () => expect((await readSlot()).uid).toBe(uid));
  return {store, uid};
}

beforeEach(() => {
  // The local services answer in their own time.
  Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false});
  remoteConfig.update({enable_android_restore: 'true'});
});
// Time stops and the tree is unmounted before the services are reset; otherwise a running tree
// could react to the reset and start signing somebody in.
afterEach(() => {
  stopTime();
  close();
  http.reset();
  localServices.reset();
});

test('the first start makes one anonymous account with its document; the next one keeps to it', async () => {
  await launch();
  const uid = await findViewer();
  expect(await documents.get(`users/${uid}`)).toMatchObject({userId: uid});
  // Closing stores the viewer, so the second launch has to recognise the account instead of
  // creating another.
  close();

  await launch();
  expect(await findViewer()).toBe(uid);
  expect(countAnonymous()).toBe(1);
});

test('a sign-in that comes while the first account is still being loaded is no failure', async () => {
  const store = await launch();
  const stopWatching = store.subscribe(() => {
    if (!selectorUser(store.getState())) return;
    // Unsubscribing comes first because entering an account changes the store too, which would
    // call this listener again and start a second sign-in.
    stopWatching();
    void enterAccount(async () => ({
      user: await authService.signInWithCustomToken(tokens.createCustomToken('nina')),
    }));
  });
  await waitFor(() => expect(selectorUser(store.getState())?.userId).toBe('nina'));
  expect(await findViewer()).toBe('nina');
  // The loading of the first account may well be rejected when nina takes over. The helper succeed
  // in provideViewer ignores a rejection once the uid has changed, so nothing may be reported.
  expect(crashReports.errors().filter(({id}) => id === 'useAuthCreateUserLoginHandlerFailed')).toEqual([]);
});

test('a first start without a network has its viewer as soon as the network comes', async () => {
  network.setOnline(false);
  const store = await launch();
  // Both are called ready even though no network was there. Waiting for this makes sure that the
  // start has got past them and still has no viewer.
  await waitFor(() => {
    expect(selectorIsRemoteConfigInit(store.getState())).toBe(true);
    expect(selectorIsAppsflyerInit(store.getState())).toBe(true);
  });
  expect(selectorUser(store.getState())).toBeNull();

  network.setOnline(true);
  await findViewer();
  expect(countAnonymous()).toBe(1);
});

test('after a reinstall the earlier account comes back, with a new secret in its slot', async () => {
  const {uid} = await launchWithRestoreSlot();
  // The secret is remembered from before the reinstall, as a restore uses it up. The replacement
  // is written without the sign-in waiting for it, which is why the slot is polled at the end.
  const {secret} = await readSlot();
  close();
  localServices.reinstall();

  await launch();
  expect(await findViewer()).toBe(uid);
  await waitFor(async () => expect((await readSlot()).secret).not.toBe(secret));
});

test('a network that is away for a moment costs nobody the account from before a reinstall', async () => {
  const {uid} = await launchWithRestoreSlot();
  close();
  localServices.reinstall();
  network.setOnline(false);
  const store = await launch();
  // This is the risky moment: configuration counts as ready although none was fetched. While the
  // device is offline, requireAnotherRequest throws without counting the attempt, so no fresh
  // account takes the place of the earlier one.
  await waitFor(() => expect(selectorIsRemoteConfigInit(store.getState())).toBe(true));
  network.setOnline(true);
  expect(await findViewer()).toBe(uid);
});

test('a sign-out starts the app anew once, and its answer still has a viewer', async () => {
  const store = await launch();
  const uid = await findViewer();
  const restarted = jest.fn();
  const stopCounting = deviceEvents.subscribe('rerenderApp', restarted);
  // The callback reads the store at the moment it is called. It must still find the old uid, so it
  // has to run before the session is cleared.
  const answer = jest.fn(() => selectorUser(store.getState())?.userId);
  await store.dispatch(signOut(answer));
  expect(await findViewer()).not.toBe(uid);
  expect(answer).toHaveReturnedWith(uid);
  expect(restarted).toHaveBeenCalledTimes(1);
  stopCounting();
});

test('an account that is revoked while the app runs gives way to a new one', async () => {
  await launch();
  const uid = await findViewer();
  // Only the service is told, so the store still holds the viewer. provideViewer first allows 3
  // seconds for another tab to store its change and then clears the session, so time has to pass.
  await authService.signOut();
  letTimePass();
  expect(await findViewer()).not.toBe(uid);
});

test('who signs in in another tab is the viewer here, too, though that tab has stored nothing', async () => {
  const store = await launch();
  await findViewer();
  // This bypasses the store just as another tab would. After the 20 seconds of grace the account
  // is shown, and its document is loaded afterwards, so the display name is polled separately.
  await authService.signInWithCustomToken(tokens.createCustomToken('rosa'));
  letTimePass();
  expect(await findViewer()).toBe('rosa');
  await waitFor(() => expect(selectorUser(store.getState())).toMatchObject({displayName: 'Rosa'}));
  expect(selectorLoggedIn(store.getState())).toBe(true);
});

test.each([
  ['while the app runs', async (uid: string) => auth.deleteAccount(uid)],
  [
    'while it is closed',
    async (uid: string) => {
      // Closing first leaves the viewer in storage, so the next launch meets a stored uid whose
      // account no longer exists.
      close();
      await auth.deleteAccount(uid);
      await launch();
    },
  ],
])('an account that is deleted on another device %s stays deleted', async (_, deleteAccount) => {
  await launch();
  const uid = await findViewer();
  await clock.advance(ONE_MINUTE_IN_MS);
  await deleteAccount(uid);
  await waitFor(() => expect(authService.currentUser()?.uid).not.toBe(uid));
  expect(await findViewer()).not.toBe(uid);
  // The start-up code creates documents for accounts that lack one in the store. It must not do so
  // for the deleted uid, or the account's data would come back.
  expect(await documents.get(`users/${uid}`)).toBeNull();
});

// Each row spoils the restore in its own way, after the reinstall and before the launch. Any
// answer other than 'restored' makes signInViewer start an anonymous account, so all of them end
// alike.
test.each([
  ['is denied', async (uid: string) => blockStore!.store(SLOT, JSON.stringify({uid, secret: 'stolen'}))],
  ['finds an empty slot', () => blockStore!.delete(SLOT)],
  ['finds a corrupt slot', () => blockStore!.store(SLOT, '{')],
  ['cannot read the slot', () => jest.spyOn(blockStore!, 'retrieve').mockRejectedValue(new Error())],
  ['meets a broken server', () => http.fail('restoreUserSession', 500, 2)],
  ['gets no answer', () => http.fail('restoreUserSession', 'timeout', 2)],
])('a restore that %s ends in a fresh account', async (_, prepare) => {
  const {uid} = await launchWithRestoreSlot();
  close();
  localServices.reinstall();
  await prepare(uid);

  await launch();
  letTimePass();
  expect(await findViewer()).not.toBe(uid);
  // The account from before and one fresh account make two. A higher number would mean that a
  // retry had created another.
  expect(countAnonymous()).toBe(2);
  // One row replaces the slot's retrieve method with a failing one, which later tests need back to
  // read the slot.
  jest.restoreAllMocks();
});

test('a deleted account leaves nothing behind', async () => {
  const {store, uid} = await launchWithRestoreSlot();
  await store.dispatch(updateUser({userId: uid, displayName: 'Former Viewer'}));
  store.dispatch(toggleRemindMeSeries('reminder-of-old'));
  // The first deletion meets a server error and must leave the viewer in place; only the second
  // attempt goes through.
  http.fail('deleteUserAccount', 500);
  expect(removeUser.rejected.match(await store.dispatch(removeUser()))).toBe(true);
  expect(await findViewer()).toBe(uid);

  expect(removeUser.fulfilled.match(await store.dispatch(removeUser()))).toBe(true);
  // Requests up to here include the deletion itself and may name the old uid. Only later ones are
  // searched for traces, together with the whole store.
  const requestCount = http.requests().length;
  const next = await findViewer();
  expect(next).not.toBe(uid);
  expect(await documents.get(`users/${uid}`)).toBeNull();
  store.dispatch(setReqComplete(true));
  await waitFor(async () => expect((await readSlot()).uid).toBe(next));
  const traces = JSON.stringify([store.getState(), http.requests().slice(requestCount)]);
  for (const trace of [uid, 'Former Viewer', 'reminder-of-old']) expect(traces).not.toContain(trace);
});

test('a deletion that is cut off is finished once the network is back, with one restart of the app', async () => {
  const {store, uid} = await launchWithRestoreSlot();
  const restarted = jest.fn();
  const stopCounting = deviceEvents.subscribe('rerenderApp', restarted);
  const stopWatching = store.subscribe(() => {
    // The network goes away just when the reset to a fresh account becomes due, which leaves the
    // deletion done but the new viewer missing.
    if (selectorPendingAnonymousReset(store.getState())) network.setOnline(false);
  });
  await store.dispatch(removeUser());
  await waitFor(() => expect(selectorUser(store.getState())).toBeNull());
  // With the listener still active, the next change of the store while the reset is pending would
  // take the network away again.
  stopWatching();
  // Failed attempts are repeated after 2, 4, 8, 16 and 32 seconds, 62 in all, and then every 60.
  // Moving minute by minute gives each attempt the chance to fail and set the next timer. However
  // many there are, the app may restart only once.
  for (let minute = 0; minute < 10; minute++) await clock.advance(60 * ONE_SECOND_IN_MS);

  network.setOnline(true);
  expect(await findViewer()).not.toBe(uid);
  expect(restarted).toHaveBeenCalledTimes(1);
  stopCounting();
});

test('a stored viewer who is not signed in any more gives way to a new one', async () => {
  await launch();
  const uid = await findViewer();
  close();
  // The sign-out happens while no tree is running. The first step of a start skips the grace
  // period for other tabs, so the clock needn't be moved here.
  await authService.signOut();

  await launch();
  expect(await findViewer()).not.toBe(uid);
});
