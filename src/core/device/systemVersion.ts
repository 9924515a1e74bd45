import {deviceFacts} from '#/platform/device/deviceFacts';

const systemVersion = deviceFacts.osVersion;

// A browser reports the version of another system.
const isBelow = (androidVersion: number) =>
  deviceFacts.androidApiLevel !== undefined && Number.parseFloat(systemVersion) < androidVersion;

export const isAndroidVersionLowerThan14 = isBelow(14);
export const isAndroidVersionLowerThan13 = isBelow(13);
