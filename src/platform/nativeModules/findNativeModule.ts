import {NativeModules} from 'react-native';

/** A native module of the app's own. Any of them may be missing, and in a browser all are. */
export const findNativeModule = <Module>(name: string) =>
  (NativeModules as Record<string, Module | undefined>)[name];
