import {useEffect, useState} from 'react';

type Status = 'idle' | 'loading' | 'readyToPlay' | 'error';
type Listener = (event?: unknown) => void;
type View = {onFirstFrameRender?: () => void};

/** The interface's thread: JavaScript's wishes reach it later, one after the other. */
const onMainThread = (run: () => void) => queueMicrotask(run);

/**
 * Stands in for the Android half of `expo-video`, whose Kotlin it follows: which event comes after which call, in which
 * order, and what a property says meanwhile. Only what the film does, a test says.
 */
export class StandInVideo {
  status: Status = 'idle';
  playing = false;
  duration = 0;
  muted = false;
  preservesPitch = false;
  timeUpdateEventInterval = 0;
  isReleased = false;
  /** Where the film is. Reading it from JavaScript waits for the interface's thread. */
  position = 0;
  isKeepingScreenOn = true;
  isPlayWanted = false;
  pitch = 1;
  speed = 1;
  private readonly listeners = new Map<string, Listener>();
  private isFollowingScreen = true;
  private view?: View;
  private hasFrame = false;

  constructor(readonly source: {uri?: string; useCaching?: boolean} | null) {
    const failure = videos.failures.shift();
    if (failure) throw failure;
    videos.all.push(this);
    onMainThread(() => {
      if (source?.uri) this.setStatus('loading');
      // Without anything to play it is at its end.
      else this.emit('playToEnd');
    });
  }

  get url() {
    return this.source?.uri ?? '';
  }

  get currentTime(): number {
    throw new Error('Reading the position holds JavaScript up');
  }
  set currentTime(seconds: number) {
    this.whileAlive(() => (this.position = seconds));
  }

  get playbackRate() {
    return this.speed;
  }
  set playbackRate(rate: number) {
    this.speed = rate;
    this.pitch = this.preservesPitch ? 1 : rate;
  }

  set keepScreenOnWhilePlaying(isOn: boolean) {
    this.whileAlive(() => {
      this.isFollowingScreen = isOn;
      this.isKeepingScreenOn = isOn;
    });
  }

  addListener(name: string, listener: Listener) {
    this.listeners.set(name, listener);
  }

  play() {
    this.whileAlive(() => this.setPlayWanted(true));
  }

  pause() {
    this.whileAlive(() => this.setPlayWanted(false));
  }

  release() {
    if (this.view) throw new Error('A released player is still in its view');
    this.isReleased = true;
    this.listeners.clear();
  }

  attach(view?: View) {
    this.view = view;
    if (this.hasFrame) view?.onFirstFrameRender?.();
  }

  // What the film and the device do.

  /** It is loaded, and its picture drawn as soon as there is a view. */
  showFrame(duration = 60) {
    this.duration = duration;
    this.setStatus('readyToPlay');
    this.hasFrame = true;
    this.view?.onFirstFrameRender?.();
  }

  moveTo(seconds: number) {
    this.position = seconds;
    if (this.timeUpdateEventInterval > 0)
      this.emit('timeUpdate', {currentTime: seconds, bufferedPosition: seconds});
  }

  stall(isStalled: boolean) {
    this.setStatus(isStalled ? 'loading' : 'readyToPlay');
  }

  end() {
    this.emit('playToEnd');
    this.setStatus('idle');
    if (this.isFollowingScreen) this.isKeepingScreenOn = true;
  }

  fail(message: string) {
    this.duration = 0;
    this.setStatus('error', {message: `A playback exception has occurred: ${message}`});
  }

  /** Another app takes the sound, or a headset's button is pressed. */
  setPlayWanted(isWanted: boolean) {
    this.isPlayWanted = isWanted;
    this.followPlaying();
  }

  private setStatus(status: Status, error?: {message: string}) {
    const oldStatus = this.status;
    this.status = status;
    if (status !== oldStatus) this.emit('statusChange', {status, oldStatus, error});
    this.followPlaying();
  }

  private followPlaying() {
    const isPlaying = this.isPlayWanted && this.status === 'readyToPlay';
    if (isPlaying === this.playing) return;
    this.playing = isPlaying;
    if (this.isFollowingScreen) this.isKeepingScreenOn = isPlaying;
    this.emit('playingChange', {isPlaying});
  }

  private emit(name: string, event?: unknown) {
    this.listeners.get(name)?.(event);
  }

  private whileAlive(run: () => void) {
    if (this.isReleased) throw new Error('The player has been released');
    onMainThread(run);
  }
}

export const videos = {
  all: [] as StandInVideo[],
  /** Errors of the next creations. */
  failures: [] as Error[],
  live: () => videos.all.filter(({isReleased}) => !isReleased),
  /** The one made last for an address that ends so. */
  find(ending: string) {
    const video = videos.live().findLast(({url}) => url.endsWith(ending));
    if (!video) throw new Error(`Nobody plays ${ending}`);
    return video;
  },
  reset() {
    videos.all = [];
    videos.failures = [];
  },
};

export const createVideoPlayer = (source: StandInVideo['source']) => new StandInVideo(source);
export const setVideoCacheSizeAsync = async () => undefined;

export function VideoView({player, onFirstFrameRender}: View & {player: StandInVideo | null}) {
  const [first] = useState(player);
  if (first !== player) throw new Error('The player has been notified of disconnection from the player view');
  useEffect(() => {
    player?.attach({onFirstFrameRender});
    return () => player?.attach();
  }, [player, onFirstFrameRender]);
  return null;
}
