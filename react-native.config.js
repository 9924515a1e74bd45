const {getConfig} = require('expo/config');

// Gradle asks for this file without the environment that Expo's own commands read.
require('@expo/env').load(__dirname, {silent: true});
const {extra} = getConfig(__dirname, {skipPlugins: true}).exp;

const hostedServices = [
  '@amplitude/analytics-react-native',
  '@intercom/intercom-react-native',
  '@invertase/react-native-apple-authentication',
  '@react-native-async-storage/async-storage',
  '@react-native-firebase/analytics',
  '@react-native-firebase/app',
  '@react-native-firebase/auth',
  '@react-native-firebase/crashlytics',
  '@react-native-firebase/firestore',
  '@react-native-firebase/remote-config',
  '@react-native-google-signin/google-signin',
  '@sentry/react-native',
  'customerio-reactnative',
  'react-native-appsflyer',
];

/** Their native code starts by itself, and some of it stops an app that has no account there. */
const unused = [
  ...(extra?.settings?.EXPO_PUBLIC_SERVICES === 'hosted' ? [] : hostedServices),
  ...(extra?.settings?.FACEBOOK_APP_ID ? [] : ['react-native-fbsdk-next']),
];

module.exports = {
  dependencies: Object.fromEntries(unused.map(name => [name, {platforms: {android: null}}])),
};
