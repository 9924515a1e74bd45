import {useEffect} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {initRemoteConfigWithDefaults} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {markServiceInitEnd} from '#/analytics/spans/marks';
import {USER_PROPERTIES} from '#/analytics/USER_PROPERTIES';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {dispatch} from '#/core/store/appStore';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {setRemoteConfigInit} from '#/state/app/appSlice';

import {ATTRIBUTION_STORAGE_KEYS} from '../attributionData';
import {startNativeAttribution} from './startNativeAttribution';

/** Starts remote configuration and the attribution of installs and links. The app's start waits for both. */
export function useNativeAttribution() {
  useEffect(() => {
    keepInstallDate();
    initRemoteConfig().catch(error =>
      crashReporter.recordError(error, ErrorIds.remoteConfigFetchAndActivateFailed),
    );
    return startNativeAttribution();
  }, []);
}

async function initRemoteConfig() {
  await initRemoteConfigWithDefaults();
  dispatch(setRemoteConfigInit(true));
  markServiceInitEnd('remote_config');
  const installer = await deviceFacts.installerPackage();
  if (installer) AnalyticsModule.getInstance().setUserProperty(USER_PROPERTIES.INSTALLER, installer);
}

function keepInstallDate() {
  const {INSTALL_DATE} = ATTRIBUTION_STORAGE_KEYS;
  if (LocalStorage.getNumber(INSTALL_DATE) !== undefined) return;
  LocalStorage.saveToStorage(INSTALL_DATE, Math.floor(clock.now() / ONE_SECOND_IN_MS));
}
