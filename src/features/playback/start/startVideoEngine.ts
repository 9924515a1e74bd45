import {markServiceInitEnd} from '#/analytics/spans/marks';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_MINUTE_IN_MS, ONE_SECOND_IN_MS} from '#/core/constants/time';
import {dispatch} from '#/core/store/appStore';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {type VideoEngine} from '#/platform/video/VideoPlayer';
import {setIsBytePlusInitialized} from '#/state/app/appSlice';

const MEBIBYTE = 2 ** 20;
const SETTLING_MS = 200;

/** Of preloaded files. */
const MOST_BYTES = 300 * MEBIBYTE;

/** Players wait for this. While it fails, it is tried again after ever longer pauses. */
export async function startVideoEngine(engine: Pick<VideoEngine, 'start'>) {
  for (let pause = ONE_SECOND_IN_MS; ; pause = Math.min(2 * pause, ONE_MINUTE_IN_MS)) {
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
  }
}
