import {initializeApp} from 'firebase/app';

import {setting} from '#/platform/settings/settings';

export const firebaseApp = initializeApp({
  projectId: setting('FIREBASE_PROJECT_ID'),
  apiKey: setting('FIREBASE_API_KEY'),
  appId: setting('FIREBASE_APP_ID'),
  authDomain: setting('FIREBASE_AUTH_DOMAIN'),
  measurementId: setting('FIREBASE_MEASUREMENT_ID'),
});
