import {getConfigOverride} from '#/core/storage/configOverrides';
import {type RemoteConfigValue} from '#/platform/remoteConfig/RemoteConfigService';
import {remoteConfigService} from '#/platform/services';

import {toNumber} from './toNumber';

const overrideValue = (text: string): RemoteConfigValue => ({
  asBoolean: () => text.toLowerCase() === 'true' || text === '1',
  asNumber: () => toNumber(text),
  asString: () => text,
});

/** The override of this device, else the service's value. */
export function readConfigValue(key: string): RemoteConfigValue {
  const override = getConfigOverride(key);
  return override === undefined ? remoteConfigService.getValue(key) : overrideValue(override);
}
