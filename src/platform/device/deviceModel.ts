import {getLocales} from 'expo-localization';

export {nativeBuildVersion as buildVersion} from 'expo-application';
export {brand, modelName, osVersion, platformApiLevel} from 'expo-device';

/** Undefined where the viewer has switched it off. May fail. */
export async function readAdvertisingId() {
  const {getAdvertisingId} = await import('expo-tracking-transparency');
  return getAdvertisingId() ?? undefined;
}

/** The package of the store that installed the app; undefined: it came as a file. */
export async function readInstallerPackage() {
  const {getInstallerPackageName} = await import('react-native-device-info');
  const name = await getInstallerPackageName();
  return name === 'unknown' ? undefined : name;
}

export function readLocale() {
  const [{languageCode, regionCode, languageScriptCode}] = getLocales();
  return {language: languageCode, region: regionCode, script: languageScriptCode};
}
