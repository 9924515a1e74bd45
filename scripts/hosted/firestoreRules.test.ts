/** @jest-environment node */
import {deleteApp, getApps, initializeApp} from 'firebase/app';
import {
  collection,
  connectFirestoreEmulator,
  deleteDoc,
  doc,
  getDoc,
  getDocs,
  getFirestore,
  setDoc,
  setLogLevel,
} from 'firebase/firestore';

import {hasFirestoreEmulator, startFirestoreEmulator} from '../tasks/firestoreEmulator';

setLogLevel('silent');
// An emulator takes its time to start on a busy machine.
jest.setTimeout(120_000);

/** As the holder of an account; without a name as somebody who isn't signed in. */
function enter(emulator: string, uid?: string) {
  const firestore = getFirestore(initializeApp({projectId: 'demo-rules'}, uid ?? 'nobody'));
  const [host = '', port] = emulator.split(':');
  connectFirestoreEmulator(firestore, host, Number(port), uid ? {mockUserToken: {sub: uid}} : undefined);
  return firestore;
}

const own = ['users/rosa', 'users/rosa/savedSeries/a', 'continueWatching/rosa/series/a/episodes/b'];

const testWithEmulator = hasFirestoreEmulator() ? test : test.skip;

testWithEmulator('viewers read the catalogue and touch nobody else’s data', async () => {
  const emulator = await startFirestoreEmulator(`--rules=${__dirname}/firestore.rules`);
  const rosa = enter(emulator.host, 'rosa');
  const mallory = enter(emulator.host, 'mallory');
  const nobody = enter(emulator.host);
  const isDenied = {code: 'permission-denied'};
  for (const path of own) {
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
  for (const path of ['series/a', 'mainScreen/en/sectionsData/b/data/c', 'secrets/a']) {
    const document = doc(rosa, path);
    await expect(setDoc(document, {a: 1})).rejects.toMatchObject(isDenied);
    if (path !== 'secrets/a') expect((await getDoc(document)).exists()).toBe(false);
    else await expect(getDoc(document)).rejects.toMatchObject(isDenied);
  }
  await Promise.all(getApps().map(deleteApp));
  await emulator.stop();
});
