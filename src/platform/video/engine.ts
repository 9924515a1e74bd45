import {createVideoPlayer, setVideoCacheSizeAsync} from 'expo-video';

import {clock} from '../clock/clock';
import {NativePlayer} from './NativePlayer';
import {Preloader} from './Preloader';
import {simulatedFailure} from './videoControls';
import {type VideoEngine, type VideoSource} from './VideoEngine';

const PRELOADED_SECONDS = 10;
const PRELOAD_CHECK_MS = 250;

let isStarted = false;
let isPreloadEnabled = false;
const preloader = new Preloader(preload);

/** A player without a view fills the cache that all players share. */
async function preload({url}: VideoSource, signal: AbortSignal) {
  if (simulatedFailure(url) !== undefined) return;
  const player = createVideoPlayer({uri: url, useCaching: true});
  player.bufferOptions = {preferredForwardBufferDuration: PRELOADED_SECONDS};
  const isDone = () =>
    player.status === 'error' ||
    (player.status === 'readyToPlay' &&
      player.bufferedPosition >= Math.min(PRELOADED_SECONDS, player.duration) - 1);
  while (!signal.aborted && !isDone()) await clock.sleep(PRELOAD_CHECK_MS);
  player.release();
}

export const videoEngine: VideoEngine = {
  async initEnv({MaxCacheSize}) {
    if (!isStarted) await setVideoCacheSizeAsync(MaxCacheSize);
    isStarted = true;
  },
  createDirectUrlSource: source => source,
  async initPlayer({viewId}) {
    if (!isStarted) throw new Error('The video environment has not started');
    return new NativePlayer(viewId);
  },
  setActiveAudioSession() {
    // The device's player takes the audio focus itself when it plays.
  },
  enableEngineStrategy() {
    isPreloadEnabled = true;
  },
  setStrategySources(sources) {
    if (isPreloadEnabled) preloader.replace(sources);
  },
};
