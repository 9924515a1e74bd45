import Constants from 'expo-constants';

/** The built-in local services answer at this address. */
export const LOCAL_SERVICES_ORIGIN = 'https://services.lumvexa.invalid';

/** What local services take for an outside service's key. It opens nothing anywhere else. */
export const LOCAL_SERVICES_KEY = 'local';

const settings: Readonly<Record<string, string | undefined>> = Constants.expoConfig?.extra?.settings ?? {};

/** A setting of this build, from `extra.settings` of the app configuration. Empty: the service is off. */
export const setting = (name: string, fallback = '') => settings[name] ?? fallback;
