// Browsers hide them, and guessing from the name that they give costs time at every start.
export const brand = null;
export const modelName = null;
export const osVersion = null;
export const platformApiLevel = null;
/** All builds of the site have one version, but each loads a script named after what is in it. */
export const buildVersion = globalThis.document
  ?.querySelector('script[src*="/entry-"]')
  ?.getAttribute('src')
  ?.match(/entry-(\w{8})/)?.[1];

export const readAdvertisingId = async (): Promise<string | undefined> => undefined;
export const readInstallerPackage = readAdvertisingId;

/** Browsers may also name what is no language tag, such as "en-US@posix". */
export function readLocale() {
  const parts = /^([a-z]+)(?:-([A-Z][a-z]{3}))?(?:-([A-Z]{2}|\d{3}))?/.exec(navigator.language);
  const [, language = 'en', script, region] = parts ?? [];
  return {language, script, region};
}
