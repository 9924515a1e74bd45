import {network} from '#/platform/network/network';

import {getIsForcedOffline} from './forcedOffline';
import {isOnline} from './isOnline';

export async function isDeviceOnline() {
  if (getIsForcedOffline()) return false;
  try {
    return isOnline(await network.fetch());
  } catch {
    return true;
  }
}
