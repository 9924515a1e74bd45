import {markServiceInitEnd} from '#/analytics/spans/marks';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_MINUTE_IN_MS, ONE_SECOND_IN_MS} from '#/core/constants/time';
import {dispatch, getState} from '#/core/store/appStore';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {type VideoEngine} from '#/platform/video/VideoPlayer';
import {selectorIsBytePlusInitialized} from '#/state/app/appSelectors';
import {setIsBytePlusInitialized} from '#/state/app/appSlice';

const MEBIBYTE = 2 ** 20;
const SETTLING_MS = 200;

/** Of preloaded files. */
const MOST_BYTES = 300 * MEBIBYTE;

/**
 * Players wait for this. While it fails, it is tried again after ever longer pauses. An engine that runs must not be
 * started again, as when the app is built anew: it would refuse because of its players.
 */
export async function startVideoEngine(engine: Pick<VideoEngine, 'start'>) {
  let pause = ONE_SECOND_IN_MS;
  while (!selectorIsBytePlusInitialized(getState())) {
    try {
      await engine.start(MOST_BYTES);
      await clock.sleep(SETTLING_MS);
      dispatch(setIsBytePlusInitialized(true));
      markServiceInitEnd('byteplus');
      return;
    } catch (error) {
      markServiceInitEnd('byteplus', false);
      crashReporter.recordError(error, ErrorIds.useBytePlusInitError);
    }
    await clock.sleep(pause);
    pause = Math.min(2 * pause, ONE_MINUTE_IN_MS);
  }
}
