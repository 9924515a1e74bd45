import {clock} from '#/platform/clock/clock';
import {type VideoEngine} from '#/platform/video/VideoEngine';

const ATTEMPTS = 3;
const RETRY_DELAY_MS = 150;

/** A view may not be known to the engine yet. Nothing when the player is no longer wanted. */
export async function initPlayerWithRetry(engine: VideoEngine, viewId: string, isWanted: () => boolean) {
  for (let attempt = 1; isWanted(); attempt++) {
    try {
      return await engine.initPlayer({viewId});
    } catch (error) {
      if (attempt === ATTEMPTS || !String(error).includes('unknown instanceId')) throw error;
    }
    await clock.sleep(RETRY_DELAY_MS);
  }
  return undefined;
}
