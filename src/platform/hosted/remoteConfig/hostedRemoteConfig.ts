import {type RemoteConfigService} from '#/platform/remoteConfig/RemoteConfigService';

import {firebaseApp} from '../firebase/firebaseApp';
import * as sdk from './remoteConfigSdk';

const remoteConfig = sdk.getRemoteConfig(firebaseApp);

export const remoteConfigService: RemoteConfigService = {
  async setDefaults(defaults) {
    remoteConfig.defaultConfig = defaults;
    // The values of the last fetch are read from the device.
    await sdk.ensureInitialized(remoteConfig);
  },
  async setConfigSettings({minimumFetchIntervalMs, fetchTimeoutMs}) {
    remoteConfig.settings = {
      minimumFetchIntervalMillis: minimumFetchIntervalMs,
      fetchTimeoutMillis: fetchTimeoutMs,
    };
  },
  fetchAndActivate: () => sdk.fetchAndActivate(remoteConfig),
  activate: () => sdk.activate(remoteConfig),
  getValue: key => sdk.getValue(remoteConfig, key),
  getAll: () => sdk.getAll(remoteConfig),
  onConfigUpdated: listener =>
    sdk.onConfigUpdate(remoteConfig, {
      next: update => listener({updatedKeys: [...update.getUpdatedKeys()]}),
      error: error => listener({updatedKeys: []}, error),
      complete: () => undefined,
    }),
};
