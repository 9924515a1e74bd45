/** @jest-environment node */
import {deleteApp, getApps, initializeApp} from 'firebase/app';
import {
  collection,
  connectFirestoreEmulator,
  deleteDoc,
  doc,
  type Firestore,
  getDoc,
  getDocs,
  getFirestore,
  query,
  setDoc,
  setLogLevel,
  where,
} from 'firebase/firestore';

import {hasFirestoreEmulator, startFirestoreEmulator} from '../tasks/firestoreEmulator';

setLogLevel('silent');
// An emulator takes its time to start on a busy machine.
jest.setTimeout(120_000);

/** As the holder of an account; without a token as somebody who isn't signed in, as "owner" like the editors. */
function enter(host: string, mockUserToken?: {sub: string; email?: string; tester?: boolean} | 'owner') {
  // The app's name is made from the token, so each identity gets an app, and with it a Firestore
  // instance and sign-in, of its own. Without a token the name is "[null]".
  const firestore = getFirestore(initializeApp({projectId: 'demo-rules'}, JSON.stringify([mockUserToken])));
  const [name = '', port] = host.split(':');
  connectFirestoreEmulator(firestore, name, Number(port), {mockUserToken});
  return firestore;
}

const own = ['users/rosa', 'users/rosa/savedSeries/a', 'continueWatching/rosa/series/a/episodes/b'];

let emulator: Awaited<ReturnType<typeof startFirestoreEmulator>> | undefined;
// The clients close before the emulator that they talk to. When the test was skipped, no emulator
// was set and there is nothing to stop.
afterAll(async () => {
  await Promise.all(getApps().map(deleteApp));
  await emulator?.stop();
});

const testWithEmulator = hasFirestoreEmulator() ? test : test.skip;

testWithEmulator('viewers read the catalogue and touch nobody else’s data', async () => {
  emulator = await startFirestoreEmulator(`--rules=${__dirname}/firestore.rules`);
  const rosa = enter(emulator.host, {sub: 'rosa'});
  const mallory = enter(emulator.host, {sub: 'mallory'});
  const nobody = enter(emulator.host);
  const isDenied = {code: 'permission-denied'};
  for (const path of own) {
    // Rosa writes first, so the refusals below concern a document that exists.
    await setDoc(doc(rosa, path), {a: 1});
    expect((await getDoc(doc(rosa, path))).data()).toEqual({a: 1});
    for (const foreign of [mallory, nobody]) {
      const document = doc(foreign, path);
      await expect(getDoc(document)).rejects.toMatchObject(isDenied);
      await expect(setDoc(document, {a: 2})).rejects.toMatchObject(isDenied);
      await expect(deleteDoc(document)).rejects.toMatchObject(isDenied);
    }
  }
  await expect(getDocs(collection(mallory, 'users'))).rejects.toMatchObject(isDenied);

  const theo = enter(emulator.host, {sub: 'theo', tester: true});
  const editor = enter(emulator.host, 'owner');
  // Links of the web site believe the address that a document names.
  const mia = enter(emulator.host, {sub: 'mia', email: 'mia@example.com'});
  const setEmail = (viewer: Firestore, uid: string, email: string) =>
    setDoc(doc(viewer, `users/${uid}`), {email});
  // Differs from the address in Mia's token only by its capital letter, and has to be accepted.
  await setEmail(mia, 'mia', 'Mia@example.com');
  // Rosa's token carries no address. The editor has to store one first: her own write after it
  // then repeats the stored value, which is allowed, while a different address is refused below.
  await setEmail(editor, 'rosa', 'rosa@example.com');
  await setEmail(rosa, 'rosa', 'rosa@example.com');
  for (const [viewer, uid] of [
    [mia, 'mia'],
    [rosa, 'rosa'],
  ] as const)
    await expect(setEmail(viewer, uid, 'theo@example.com')).rejects.toMatchObject(isDenied);

  // Each episode's ID equals its status, so `series/a/episodes/stage` is the one that viewers may
  // not see.
  for (const status of ['prod', 'stage']) await setDoc(doc(editor, 'series/a/episodes', status), {status});
  // Rules don't filter a query's results: one that could return a forbidden document fails as a
  // whole. So Rosa gets one episode for "prod" but an error for "prod" and "stage" together, where
  // Theo, as a tester, gets two.
  const findEpisodes = (viewer: Firestore, ...statuses: string[]) =>
    getDocs(query(collection(viewer, 'series/a/episodes'), where('status', 'in', statuses)));
  expect((await findEpisodes(rosa, 'prod')).size).toBe(1);
  expect((await findEpisodes(theo, 'prod', 'stage')).size).toBe(2);
  await expect(findEpisodes(rosa, 'prod', 'stage')).rejects.toMatchObject(isDenied);
  await expect(getDoc(doc(rosa, 'series/a/episodes/stage'))).rejects.toMatchObject(isDenied);

  for (const path of ['series/a', 'mainScreen/en/sectionsData/b/data/c', 'restoreKeys/rosa']) {
    const document = doc(rosa, path);
    await expect(setDoc(document, {a: 1})).rejects.toMatchObject(isDenied);
    // That the document is missing shows two things: Rosa may read the path, and her refused write
    // left nothing behind. Restore keys refuse even the reading.
    if (path !== 'restoreKeys/rosa') expect((await getDoc(document)).exists()).toBe(false);
    else await expect(getDoc(document)).rejects.toMatchObject(isDenied);
  }
});
