const anyModule = require('./anyModule');

class EventEmitter {
  addListener = () => ({remove() {}});
}

class SharedObject extends EventEmitter {
  release() {}
}

class FileOrDirectory extends SharedObject {
  exists = false;
  constructor(...parts) {
    super();
    this.uri = parts.map(part => part.uri ?? part).join('/');
  }
  validatePath() {}
  create() {}
  write() {}
}

/** Any film: it is there at once, and long. */
class VideoPlayer extends SharedObject {
  status = 'readyToPlay';
  duration = 600;
  currentTime = 0;
  playing = false;
  listeners = {};
  addListener = (name, listener) => void (this.listeners[name] = listener);
  play() {
    this.setPlaying(true);
    this.film ??= setInterval(() => {
      this.currentTime += this.timeUpdateEventInterval;
      this.listeners.timeUpdate?.({currentTime: this.currentTime});
    }, 1000 * this.timeUpdateEventInterval);
  }
  pause() {
    this.setPlaying(false);
    clearInterval(this.film);
    this.film = undefined;
  }
  setPlaying(isPlaying) {
    if (isPlaying === this.playing) return;
    this.playing = isPlaying;
    this.listeners.playingChange?.({isPlaying});
  }
}

/** There is no network. */
class NativeRequest extends SharedObject {
  async start() {
    throw new Error('Unable to resolve host');
  }
  cancel() {}
}

const own = {
  ExpoFetchModule: {NativeRequest, NativeResponse: SharedObject},
  ExpoLocalization: {
    getLocales: () => [{languageTag: 'en-US', languageCode: 'en', regionCode: 'US'}],
    getCalendars: () => [{timeZone: 'Europe/Berlin'}],
  },
  ExpoVideo: {VideoPlayer},
  FileSystem: {FileSystemFile: FileOrDirectory, FileSystemDirectory: FileOrDirectory},
};

// Packages ask for them, but the app doesn't have them.
const missing = ['ExpoAppMetrics', 'ExpoGo', 'ExpoObserve', 'ExpoUpdates'];

const modules = {};
function getModule(name) {
  if (missing.includes(name)) return undefined;
  return (modules[name] ??= anyModule(Object.assign(new EventEmitter(), own[name]), method =>
    method.endsWith('Async') ? Promise.resolve() : undefined,
  ));
}

globalThis.expo = {
  EventEmitter,
  SharedObject,
  SharedRef: SharedObject,
  NativeModule: EventEmitter,
  getViewConfig: () => ({
    validAttributes: {},
    directEventTypes: {topFirstFrameRender: {registrationName: 'onFirstFrameRender'}},
  }),
  modules: new Proxy({}, {get: (_, name) => getModule(name)}),
};
