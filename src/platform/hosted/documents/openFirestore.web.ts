import {initializeFirestore, persistentLocalCache, persistentMultipleTabManager} from 'firebase/firestore';

import {firebaseApp} from '../firebase/firebaseApp';

export const openFirestore = () =>
  initializeFirestore(firebaseApp, {
    localCache: persistentLocalCache({tabManager: persistentMultipleTabManager()}),
  });
