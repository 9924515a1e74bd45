import {useState} from 'react';

import {isVideoDownloadEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {LocalStorageKeys} from '#/core/storage/LocalStorageKeys';
import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {selectIsAgePending} from '#/features/playback/holds/ageHolds';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {
  selectorIsExternalPlaybackOwning,
  selectorIsHorizontalFormat,
  selectorSwipeUpShowed,
} from '#/state/playback/playerSelectors';

const selectIsDue = (state: RootState, series: SeriesRecord) =>
  selectorIsRemoteConfigInit(state) &&
  Boolean(isVideoDownloadEnabled()) &&
  !selectIsAgePending(state, series) &&
  !selectorIsHorizontalFormat(state) &&
  !selectorIsExternalPlaybackOwning(state) &&
  !appLaunchParamsUtils.skipDownloadOnboarding &&
  !LocalStorage.getBoolean(LocalStorageKeys.DOWNLOAD_ITERATION_ONBOARDING_SHOWN);

/** Whether the player waits to tell of downloads: once a device, and not right after its first lesson. */
export function useDownloadOnboardingGate(series: SeriesRecord) {
  const isDue = useAppSelector(state => selectIsDue(state, series));
  const isSwipeKnown = useAppSelector(selectorSwipeUpShowed);
  const [wasSwipeKnown] = useState(isSwipeKnown);
  return {shouldHoldForOnboarding: isDue && wasSwipeKnown};
}
