import {type Preloader} from './Preloader';
import {type VideoEngine, type VideoPlayer} from './VideoEngine';

type Target = {
  /** Before any player; not again once it is through. */
  start(maxCacheSize: number): Promise<void>;
  createPlayer(viewId: string): VideoPlayer;
  preloader: Preloader;
};

/** What the engine does alike on every target. */
export function createVideoEngine({start, createPlayer, preloader}: Target): VideoEngine {
  let isStarted = false;
  let isPreloadEnabled = false;
  return {
    async initEnv({MaxCacheSize}) {
      if (!isStarted) await start(MaxCacheSize);
      isStarted = true;
    },
    createDirectUrlSource: source => source,
    async initPlayer({viewId}) {
      if (!isStarted) throw new Error('The video environment has not started');
      return createPlayer(viewId);
    },
    setActiveAudioSession() {
      // Whatever plays takes the sound itself.
    },
    enableEngineStrategy() {
      isPreloadEnabled = true;
    },
    setStrategySources(sources) {
      if (isPreloadEnabled) preloader.replace(sources);
    },
  };
}
