import {setConfigOverride} from '#/core/storage/configOverrides';
import {blockStore} from '#/platform/blockStore/blockStore';
import {authService} from '#/platform/services';

import {clearRestoreKeys} from './clearRestoreKeys';
import {ensureRestoreKeys} from './ensureRestoreKeys';
import {persistRestoreKeys} from './persistRestoreKeys';
import {readRestoreSlotDiagnostics} from './readRestoreSlotDiagnostics';
import {tryRestoreAndroidSession} from './tryRestoreAndroidSession';

jest.mock('#/platform/blockStore/blockStore', () =>
  jest.requireActual('#/platform/blockStore/blockStore.web'),
);

const {clock, documents, http} = localServices;
const store = blockStore!;
const SLOT = 'com.tornivelas.restore.v1';
const readSlotUid = async () => (JSON.parse((await store.retrieve(SLOT)) ?? '{}') as {uid?: string}).uid;
const countRegistrations = () => http.requests().filter(({path}) => path === 'registerRestoreKey').length;

/** Another account than before, whose slot may be left behind. */
async function signInAnew() {
  await authService.signOut();
  const {uid} = await authService.signInAnonymously();
  await documents.set(`users/${uid}`, {userId: uid});
  return uid;
}

// Failed requests and writes are tried again after short pauses.
beforeAll(() => clock.startTime());
beforeEach(() => setConfigOverride('enable_android_restore', 'true'));
afterEach(() => {
  jest.restoreAllMocks();
  http.reset();
  localServices.reset();
});

test('a slot is written once, confirmed, and leads back to the account', async () => {
  const uid = await signInAnew();
  await ensureRestoreKeys('fresh_anon');
  await ensureRestoreKeys('backfill');
  expect(countRegistrations()).toBe(1);
  expect(await readRestoreSlotDiagnostics()).toEqual({slot: 'self', uid, confirmed: true, dead: false});
  expect(await tryRestoreAndroidSession()).toMatchObject({status: 'restored', uid});
});

test.each([
  ['backfill', 'keeps'],
  ['after_sign_out', 'keeps'],
  ['fresh_anon', 'takes over'],
  ['after_switch', 'takes over'],
] as const)('%s %s the slot of another account', async (reason, effect) => {
  const left = await signInAnew();
  await ensureRestoreKeys('fresh_anon');
  const uid = await signInAnew();
  await ensureRestoreKeys(reason, left);
  expect(await readSlotUid()).toBe(effect === 'keeps' ? left : uid);
});

test('a declined slot is replaced by the next account', async () => {
  await signInAnew();
  await store.store(SLOT, JSON.stringify({uid: 'gone', secret: 'old'}));
  expect(await tryRestoreAndroidSession()).toEqual({status: 'miss'});
  await ensureRestoreKeys('backfill');
  expect(await readRestoreSlotDiagnostics()).toMatchObject({slot: 'self', dead: false});
});

test('when the slot cannot be written, the server goes on accepting the secret that it holds', async () => {
  const uid = await signInAnew();
  await persistRestoreKeys();
  jest.spyOn(store, 'store').mockRejectedValue(new Error('full'));
  expect(await persistRestoreKeys()).toEqual({stored: null, registered: true});
  expect(await readRestoreSlotDiagnostics()).toMatchObject({slot: 'self', confirmed: true});
  expect(await tryRestoreAndroidSession()).toMatchObject({status: 'restored', uid});
});

test('leaving an account while its slot is being written forgets it all the same', async () => {
  await signInAnew();
  const persisted = persistRestoreKeys();
  const cleared = clearRestoreKeys();
  await authService.signOut();
  await Promise.all([persisted, cleared]);
  expect(await store.retrieve(SLOT)).toBeNull();
});

test('a clear that could not reach the slot is made up for before anything else', async () => {
  const left = await signInAnew();
  await persistRestoreKeys();
  const broken = jest.spyOn(store, 'retrieve').mockRejectedValue(new Error('busy'));
  await clearRestoreKeys();
  broken.mockRestore();
  expect(await readSlotUid()).toBe(left);

  const uid = await signInAnew();
  await ensureRestoreKeys('after_sign_out');
  expect(await store.retrieve(SLOT)).toBeNull();
  await ensureRestoreKeys('backfill');
  expect(await readSlotUid()).toBe(uid);
});

test("clearing one account keeps another's slot", async () => {
  const other = await signInAnew();
  await persistRestoreKeys();
  await signInAnew();
  await clearRestoreKeys();
  expect(await readSlotUid()).toBe(other);
});

test('an answer that breaks the contract costs nobody the account', async () => {
  await signInAnew();
  await persistRestoreKeys();
  http.fail('restoreUserSession', 404);
  expect(await tryRestoreAndroidSession()).toEqual({status: 'unavailable'});
  expect(await tryRestoreAndroidSession()).toMatchObject({status: 'restored'});
});
