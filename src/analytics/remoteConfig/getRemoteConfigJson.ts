import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {readConfigValue} from './readConfigValue';
import {remoteConfigDefaults} from './remoteConfigDefaults';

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
    if (text) crashReporter.recordError(error, `remote_config_json_parse_${configKey}`);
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
