import {type AuthCredential} from './authSdk';

/** The client's own credentials by their tokens, where the token alone wouldn't do. */
export const knownCredentials = new Map<string, AuthCredential>();
