import {network} from '#/platform/network/network';
import {type Unsubscribe} from '#/platform/signal';

import {getIsForcedOffline, subscribeForcedOffline} from './forcedOffline';
import {isOnline} from './isOnline';

/** Calls back once, as soon as the device is online. Returns what stops the waiting. */
export function waitForNetwork(onOnline: () => void): Unsubscribe {
  let isThere = false;

  function check() {
    if (!isThere || getIsForcedOffline()) return;
    stop();
    onOnline();
  }

  const subscriptions = [
    subscribeForcedOffline(check),
    network.subscribe(state => {
      isThere = isOnline(state);
      check();
    }),
  ];
  const stop = () => subscriptions.forEach(end => end());
  return stop;
}
