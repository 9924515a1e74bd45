import {type AuthCredential} from '@react-native-firebase/auth';

/** One client: the browser's has functions of the same names. */
export * from '@react-native-firebase/auth';

/** Of an identity that couldn't be linked: its own credential may be worth nothing after that. */
export const credentialFromError = (error: unknown) =>
  (error as {userInfo?: {authCredential?: AuthCredential}}).userInfo?.authCredential;
