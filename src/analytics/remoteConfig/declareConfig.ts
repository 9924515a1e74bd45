import {remoteConfigService} from '#/platform/services';

import {getRemoteConfigJson} from './getRemoteConfigJson';
import {readConfigValue} from './readConfigValue';
import {remoteConfigDefaults} from './remoteConfigDefaults';

/** Each declares a key with its default and gives the key's getter, which reads anew at every call. */
export function flag(key: string, isOnByDefault = false) {
  remoteConfigDefaults[key] = String(isOnByDefault);
  return () => readConfigValue(key).asBoolean();
}

export function text(key: string, defaultText = '') {
  remoteConfigDefaults[key] = defaultText;
  return () => readConfigValue(key).asString();
}

/** The service's own text, whatever a tester has put in its place. */
export function serviceText(key: string, defaultText: string) {
  remoteConfigDefaults[key] = defaultText;
  return () => remoteConfigService.getValue(key).asString();
}

export function number(key: string, defaultNumber = 0) {
  remoteConfigDefaults[key] = String(defaultNumber);
  return () => readConfigValue(key).asNumber();
}

/** One of the members of an enumeration; any text that is none of them gives "A". */
export function variant<Member extends string>(
  key: string,
  members: {readonly [Name in Member | 'A']: Name},
): () => Member | 'A' {
  remoteConfigDefaults[key] = members.A;
  return () => {
    const configured = readConfigValue(key).asString();
    return Object.values<Member | 'A'>(members).find(member => member === configured) ?? 'A';
  };
}

/** A JSON value, whose shape `parse` vouches for: it gets whatever stands there, and the default. */
export function json<Value>(
  key: string,
  fallback: Value,
  parse: (configured: unknown, fallback: Value) => Value,
) {
  remoteConfigDefaults[key] = JSON.stringify(fallback);
  return () => parse(getRemoteConfigJson({configKey: key, fallback}), fallback);
}
