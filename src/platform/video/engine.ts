import {createVideoPlayer, setVideoCacheSizeAsync} from 'expo-video';
import {DeviceEventEmitter} from 'react-native';

import {isStreamed} from './isStreamed';
import {NativePlayer} from './NativePlayer';
import {Preloader} from './Preloader';
import {livePlayers, simulatedFailure} from './videoControls';
import {type VideoEngine, type VideoSource} from './VideoPlayer';

const PRELOADED_SECONDS = 10;
const PRELOAD_CHECK_SECONDS = 0.25;

/** A player without a view fills the cache that all players share. */
async function preload({url}: VideoSource, signal: AbortSignal) {
  if (simulatedFailure(url) !== undefined || !isStreamed(url)) return;
  const video = createVideoPlayer({uri: url, useCaching: true});
  video.keepScreenOnWhilePlaying = false;
  video.bufferOptions = {preferredForwardBufferDuration: PRELOADED_SECONDS};
  video.timeUpdateEventInterval = PRELOAD_CHECK_SECONDS;
  await new Promise<void>(resolve => {
    signal.addEventListener('abort', () => resolve());
    video.addListener('statusChange', ({status}) => {
      if (status === 'error') resolve();
    });
    video.addListener('timeUpdate', ({bufferedPosition}) => {
      const enough = Math.min(PRELOADED_SECONDS, video.duration) - 1;
      if (video.status === 'readyToPlay' && bufferedPosition >= enough) resolve();
    });
  });
  video.release();
}

const preloader = new Preloader(preload);

export const videoEngine: VideoEngine = {
  async start(maxCacheSize) {
    await setVideoCacheSizeAsync(maxCacheSize);
    // Headphones of any kind went away.
    DeviceEventEmitter.addListener('soundBecomesNoisy', () => {
      for (const player of livePlayers) if (player instanceof NativePlayer) player.unplug();
    });
  },
  createPlayer: events => new NativePlayer(events),
  preload: sources => preloader.replace(sources),
};
