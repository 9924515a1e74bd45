import {getFirestore} from '@react-native-firebase/firestore';

import {firebaseApp} from '../firebase/firebaseApp';

/** Keeps what was read and written on the device by itself. */
export const openFirestore = () => getFirestore(firebaseApp);
