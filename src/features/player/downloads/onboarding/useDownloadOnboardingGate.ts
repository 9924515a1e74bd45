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
  selectorSwipeUpShowed(state) &&
  !selectIsAgePending(state, series) &&
  !selectorIsHorizontalFormat(state) &&
  !selectorIsExternalPlaybackOwning(state) &&
  !appLaunchParamsUtils.skipDownloadOnboarding &&
  !LocalStorage.getBoolean(LocalStorageKeys.DOWNLOAD_ITERATION_ONBOARDING_SHOWN);

/** Whether the player waits to tell of downloads, which it does once a device. */
export const useDownloadOnboardingGate = (series: SeriesRecord) => ({
  shouldHoldForOnboarding: useAppSelector(state => selectIsDue(state, series)),
});
