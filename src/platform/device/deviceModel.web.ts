// Browsers hide them, and guessing from the name that they give costs time at every start.
export const brand = null;
export const modelName = null;
export const osVersion = null;
export const platformApiLevel = null;
export const readAdvertisingId = async (): Promise<string | undefined> => undefined;
export const readInstallerPackage = readAdvertisingId;
export const readLocale = () => new Intl.Locale(navigator.language);
