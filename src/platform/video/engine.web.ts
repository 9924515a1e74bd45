import {network} from '../network/network';
import {connection} from './connection';
import {ElementPlayer} from './ElementPlayer';
import {Preloader} from './Preloader';
import {livePlayers, simulatedFailure} from './videoControls';
import {type VideoEngine} from './VideoEngine';
import {VideoFiles} from './VideoFiles';

let files: VideoFiles | undefined;
let isStarted = false;
let isPreloadEnabled = false;

const preloader = new Preloader(async (source, signal) => {
  if (simulatedFailure(source.url) === undefined)
    await files?.download(source, signal, connection.untilQuiet);
});

const preloadedFiles = {
  take({cacheKey}: {cacheKey: string}) {
    const file = files?.get(cacheKey);
    if (!file) preloader.drop(cacheKey);
    return file;
  },
  discard: ({cacheKey}: {cacheKey: string}) => void files?.delete(cacheKey),
};

export const videoEngine: VideoEngine = {
  async initEnv({MaxCacheSize}) {
    if (isStarted) return;
    // An insecure address or a private window has no storage: players load everything themselves there.
    files = await VideoFiles.open(MaxCacheSize).catch(() => undefined);
    isStarted = true;
    network.subscribe(({isConnected}) => {
      if (isConnected !== false) return;
      for (const player of livePlayers) if (player instanceof ElementPlayer) player.loseNetwork();
    });
  },
  createDirectUrlSource: source => source,
  async initPlayer({viewId}) {
    if (!isStarted) throw new Error('The video environment has not started');
    return new ElementPlayer(viewId, preloadedFiles);
  },
  setActiveAudioSession() {
    // A browser hands the sound to whatever plays.
  },
  enableEngineStrategy() {
    isPreloadEnabled = true;
  },
  setStrategySources(sources) {
    if (isPreloadEnabled) preloader.replace(sources);
  },
};
