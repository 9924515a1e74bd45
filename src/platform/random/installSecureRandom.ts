import {getRandomValues} from 'expo-crypto';

// The JavaScript engine on Android brings no secure random numbers; ids and secrets are made from them.
globalThis.crypto ??= {getRandomValues} as Crypto;
