import {createSignal} from '#/platform/signal';

import {appLaunchParamsUtils} from '../launchParameters/appLaunchParamsUtils';

let isForcedOffline = false;
const changed = createSignal();

/** Lets a tester see the app without a network. Does nothing in other builds. */
export function setForcedOffline(offline: boolean) {
  if (!appLaunchParamsUtils.areLaunchParamsAllowed || offline === isForcedOffline) return;
  isForcedOffline = offline;
  changed.emit();
}

export const getIsForcedOffline = () => isForcedOffline;

export const subscribeForcedOffline = (listener: () => void) => changed.subscribe(listener);
