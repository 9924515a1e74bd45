import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {readConfigValue} from './readConfigValue';
import {remoteConfigDefaults} from './remoteConfigDefaults';

/** Values are read at every turn, and told of once. */
const reportedTexts = new Map<string, string>();

function report(configKey: string, text: string, error: unknown) {
  if (!text || reportedTexts.get(configKey) === text) return;
  reportedTexts.set(configKey, text);
  crashReporter.recordError(error, `remote_config_json_parse_${configKey}`);
}

type Reading = {configKey: string; fallback: unknown; useDefaultValueOnParseError?: boolean};

/**
 * Whatever JSON the key holds, `null` included: callers check its shape. Text that can't be read gives
 * the built-in default, else the fallback.
 */
export function getRemoteConfigJson({
  configKey,
  fallback,
  useDefaultValueOnParseError = true,
}: Reading): unknown {
  const text = readConfigValue(configKey).asString();
  try {
    return JSON.parse(text);
  } catch (error) {
    report(configKey, text, error);
  }
  return (useDefaultValueOnParseError && readDefault(configKey)) || fallback;
}

function readDefault(key: string): unknown {
  try {
    return JSON.parse(remoteConfigDefaults[key] ?? '');
  } catch {
    return undefined;
  }
}
