import {network} from '#/platform/network/network';

import {subscribeForcedOffline} from './forcedOffline';
import {isDeviceOnline} from './isDeviceOnline';

/**
 * Waits for a write as long as there is a network. Without one the device keeps the write and sends it when it can:
 * nobody has to wait for that.
 */
export async function whileOnline<Result>(write: Promise<Result>): Promise<Result | 'offline'> {
  let stops: (() => void)[] = [];
  const offline = new Promise<'offline'>(resolve => {
    const check = () => void isDeviceOnline().then(isOnline => isOnline || resolve('offline'));
    stops = [subscribeForcedOffline(check), network.subscribe(check)];
  });
  try {
    return await Promise.race([write, offline]);
  } finally {
    for (const stop of stops) stop();
  }
}
