import {createVideoPlayer, setVideoCacheSizeAsync} from 'expo-video';

import {clock} from '../clock/clock';
import {createVideoEngine} from './createVideoEngine';
import {NativePlayer} from './NativePlayer';
import {Preloader} from './Preloader';
import {simulatedFailure} from './videoControls';
import {type VideoSource} from './VideoEngine';

const PRELOADED_SECONDS = 10;
const PRELOAD_CHECK_MS = 250;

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

export const videoEngine = createVideoEngine({
  start: setVideoCacheSizeAsync,
  createPlayer: viewId => new NativePlayer(viewId),
  preloader: new Preloader(preload),
});
