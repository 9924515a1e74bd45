import {network, type NetworkState} from '#/platform/network/network';

import {getIsForcedOffline, subscribeForcedOffline} from './forcedOffline';
import {isOnline} from './isOnline';

/** Calls back once, as soon as the device is online. Returns what stops the waiting. */
export function waitForNetwork(onOnline: () => void) {
  let isDone = false;
  let unsubscribes: (() => void)[] = [];

  function stop() {
    isDone = true;
    for (const unsubscribe of unsubscribes) unsubscribe();
  }

  function check(state: NetworkState) {
    if (isDone || getIsForcedOffline() || !isOnline(state)) return;
    stop();
    onOnline();
  }

  unsubscribes = [
    subscribeForcedOffline(() => {
      if (!getIsForcedOffline()) network.fetch().then(check, () => undefined);
    }),
    network.subscribe(check),
  ];
  // The network may have answered before there was anything to unsubscribe.
  if (isDone) stop();
  return stop;
}
