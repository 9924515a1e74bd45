import {LocalStorage} from './LocalStorage';

const PREFIX = 'remote_config_override_';

type ConfigOverrideSummary = {count: number; configs: Record<string, string>};

type OverrideKey = `${typeof PREFIX}${string}`;
const isOverrideKey = (key: string): key is OverrideKey => key.startsWith(PREFIX);
const storedKeys = () => LocalStorage.getAllKeys().filter(isOverrideKey);

/** The text that replaces a remote-configuration value on this device. An empty text replaces it too. */
export const getConfigOverride = (key: string) => LocalStorage.getString(`${PREFIX}${key}`);

export const setConfigOverride = (key: string, text: string) =>
  LocalStorage.saveToStorage(`${PREFIX}${key}`, text);

export function getAlternativeConfigsSummary(): ConfigOverrideSummary {
  const keys = storedKeys();
  const configs: Record<string, string> = {};
  for (const key of keys) {
    const text = LocalStorage.getString(key);
    if (text !== undefined) configs[key.slice(PREFIX.length)] = text;
  }
  return {count: keys.length, configs};
}

export function clearAllConfigOverrides() {
  for (const key of storedKeys()) LocalStorage.removeItemFromStorage(key);
}
