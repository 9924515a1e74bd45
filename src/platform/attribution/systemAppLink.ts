import {setting} from '../settings/settings';

/** Only a build with an account there has the network's native code: react-native.config.js. */
export async function fetchSystemAppLink(): Promise<string | null> {
  if (!setting('FACEBOOK_APP_ID')) return null;
  const {AppLink} = await import('react-native-fbsdk-next');
  return AppLink.fetchDeferredAppLink();
}
