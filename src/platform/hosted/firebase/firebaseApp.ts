import {getApp} from '@react-native-firebase/app';

/** Its native half has read google-services.json. */
export const firebaseApp = getApp();
