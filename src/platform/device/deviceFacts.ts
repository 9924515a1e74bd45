import {applicationId, nativeApplicationVersion} from 'expo-application';
import Constants from 'expo-constants';

import {
  brand,
  buildVersion,
  modelName,
  osVersion,
  platformApiLevel,
  readAdvertisingId,
  readInstallerPackage,
  readLocale,
} from './deviceModel';

const {expoConfig} = Constants;

/** What the device and this build say of themselves. A text is empty where the target doesn't tell. */
export const deviceFacts = {
  appVersion: nativeApplicationVersion ?? expoConfig?.version ?? '',
  appBuild: buildVersion ?? '',
  packageId: applicationId ?? expoConfig?.android?.package ?? '',
  brand: brand ?? '',
  model: modelName ?? '',
  osVersion: osVersion ?? '',
  /** 33 is Android 13; undefined in a browser. */
  androidApiLevel: platformApiLevel ?? undefined,
  /** As in en_US or zh_CN_#Hans. */
  localeIdentifier() {
    const {language, region, script} = readLocale();
    return [language, region, script && `#${script}`].filter(Boolean).join('_');
  },
  timeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
  advertisingId: readAdvertisingId,
  installerPackage: readInstallerPackage,
};
