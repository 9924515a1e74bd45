/** One client: the browser's has functions of the same names. */
export * from '@react-native-firebase/remote-config';
