import {
  type LoadState,
  type PlaybackState,
  type PlayerListener,
  type VideoEngine,
  type VideoPlayer,
  type VideoSource,
} from '#/platform/video/VideoEngine';

/** A player that shows and ends nothing by itself: a test says when. */
export class FakePlayer implements VideoPlayer {
  listener: PlayerListener = {};
  source?: VideoSource;
  position = 0;
  duration = 60;
  speed = 1;
  isPlaying = false;
  isClosed = false;

  setVideoSource = (source: VideoSource) => void (this.source = source);
  setStartTime = (seconds: number) => void (this.position = seconds);
  play = () => void (this.isPlaying = true);
  pause = () => void (this.isPlaying = false);
  stop = () => void (this.isPlaying = false);
  close = () => void (this.isClosed = true);
  setPlaybackSpeed = (rate: number) => void (this.speed = rate);
  getDuration = () => this.duration;
  getCurrentPlaybackTime = () => this.position;
  setListener = (listener: PlayerListener) => void (this.listener = listener);
  setLooping() {}
  setMuted() {}
  setDisplayMode() {}
  setKeepScreenOn() {}
  setAndroidIntOption() {}
  enableSubThread() {}
  setSubDesInfoModel() {}
  selectSubtitle() {}
  enableSubtitle() {}
  setSubtitleCallback() {}

  showFrame = () => this.listener.onReadyToDisplay?.(this);
  stall = (state: LoadState) => this.listener.onLoadStateChanged?.(this, state);
  tell = (state: PlaybackState) => this.listener.onPlaybackStateChanged?.(this, state);
  fail = (code: number) => this.listener.onError?.('failed', code);
  end = () => this.listener.onDidFinish?.(this);
  moveTo(seconds: number) {
    this.position = seconds;
    this.listener.onCurrentPlaybackTimeUpdate?.(seconds);
  }
}

/** Stands in for the device's engine in unit tests. */
export class FakeVideoEngine implements VideoEngine {
  readonly players: FakePlayer[] = [];
  /** Errors of the next creations. */
  readonly failures: Error[] = [];

  get livePlayers() {
    return this.players.filter(({isClosed}) => !isClosed);
  }

  /** The player made last for an address that ends so. */
  find(ending: string) {
    const player = this.livePlayers.findLast(({source}) => source?.url.endsWith(ending));
    if (!player) throw new Error(`No player has loaded ${ending}`);
    return player;
  }

  initEnv = () => Promise.resolve();
  createDirectUrlSource = (source: VideoSource) => source;
  async initPlayer() {
    const failure = this.failures.shift();
    if (failure) throw failure;
    const player = new FakePlayer();
    this.players.push(player);
    return player;
  }
  setActiveAudioSession() {}
  enableEngineStrategy() {}
  setStrategySources() {}
}
