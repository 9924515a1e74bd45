import {setting} from '#/platform/settings/settings';

import {forgetDocuments} from '../documents/forgetDocuments';
import {firebaseApp} from '../firebase/firebaseApp';
import {connectAuthEmulator, getAuth} from './authSdk';
import {createHostedAuthService} from './createHostedAuthService';

const auth = getAuth(firebaseApp);
const emulator = setting('FIREBASE_AUTH_EMULATOR_HOST');
if (emulator) connectAuthEmulator(auth, `http://${emulator}`, {disableWarnings: true});

export const authService = createHostedAuthService(auth, forgetDocuments);
