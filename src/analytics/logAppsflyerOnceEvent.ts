import {LocalStorage} from '#/core/storage/LocalStorage';
import {attributionBridge} from '#/platform/services';

import {type AnalyticsEventName} from './AnalyticsEventNames';

const flagOf = (name: AnalyticsEventName) => `appsflyerOnceEvent_${name}`;

export const isAppsflyerOnceEventLogged = (name: AnalyticsEventName) => LocalStorage.getBoolean(flagOf(name));

/** Tells the attribution SDK of an event once per install. */
export function logAppsflyerOnceEvent(name: AnalyticsEventName) {
  if (isAppsflyerOnceEventLogged(name)) return;
  LocalStorage.saveToStorage(flagOf(name), true);
  attributionBridge.logEvent(name);
}
