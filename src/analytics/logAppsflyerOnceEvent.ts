import {LocalStorage} from '#/core/storage/LocalStorage';
import {attributionBridge} from '#/platform/services';

import {type AnalyticsEventName} from './AnalyticsEventNames';

const flagOf = (name: AnalyticsEventName) => `appsflyerOnceEvent_${name}` as const;

const isAppsflyerOnceEventLogged = (name: AnalyticsEventName) => LocalStorage.getBoolean(flagOf(name));

/** Tells the attribution SDK of an event once per install. */
export function logAppsflyerOnceEvent(name: AnalyticsEventName) {
  if (isAppsflyerOnceEventLogged(name)) return;
  LocalStorage.saveToStorage(flagOf(name), true);
  attributionBridge.logEvent(name);
}

/** The first episode of the install, once the install itself was told. */
export function logAppsflyerFirstTimeEvent(name: AnalyticsEventName) {
  if (name === 'episode_start' && isAppsflyerOnceEventLogged('app_install')) {
    logAppsflyerOnceEvent('episode_first_start');
  }
}
