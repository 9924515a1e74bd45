import {markServiceInitEnd} from '#/analytics/spans/marks';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_MINUTE_IN_MS, ONE_SECOND_IN_MS} from '#/core/constants/time';
import {dispatch} from '#/core/store/appStore';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {type VideoEngine} from '#/platform/video/VideoEngine';
import {setIsBytePlusInitialized} from '#/state/app/appSlice';

const MEBIBYTE = 2 ** 20;
const SETTLING_MS = 200;

const environment = {
  AppName: 'lumvexa',
  PackageName: 'com.tornivelas',
  AppChannel: 'GoogleStore',
  AppVersion: deviceFacts.appVersion,
  // The log holds the full addresses of videos.
  OpenLog: __DEV__,
  MaxCacheSize: 300 * MEBIBYTE,
  DownloadDirectory: 'videos',
  MaxDownloadOperationCount: 1,
  LimitFreeDiskSize: 1000 * MEBIBYTE,
};

/** Players wait for this. While it fails, it is tried again after ever longer pauses. */
export async function startVideoEngine(engine: Pick<VideoEngine, 'initEnv'>) {
  for (let pause = ONE_SECOND_IN_MS; ; pause = Math.min(2 * pause, ONE_MINUTE_IN_MS)) {
    try {
      await engine.initEnv(environment);
      await clock.sleep(SETTLING_MS);
      dispatch(setIsBytePlusInitialized(true));
      markServiceInitEnd('byteplus');
      return;
    } catch (error) {
      markServiceInitEnd('byteplus', false);
      crashReporter.recordError(error, ErrorIds.useBytePlusInitError);
    }
    await clock.sleep(pause);
  }
}
