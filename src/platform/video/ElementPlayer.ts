import {clock, type CancelTimer} from '../clock/clock';
import {networkControls} from '../network/network';
import {BasePlayer} from './BasePlayer';
import {connection} from './connection';
import {createPlayerViews} from './playerViews';
import {DisplayMode, LoadState, PlaybackState, VideoErrorCode, type VideoSource} from './VideoEngine';

/** How long a player that needs data waits for the next byte. */
const STARVED_AFTER_MS = 15_000;

export const elementViews = createPlayerViews<HTMLElement>();

type PreloadedFiles = {
  /** Without a file the player loads the address itself. */
  take(source: VideoSource): Blob | undefined;
  discard(source: VideoSource): void;
};

/** A player over the browser's video element. */
export class ElementPlayer extends BasePlayer {
  private readonly element = document.createElement('video');
  private readonly listening = new AbortController();
  private fileUrl?: string;
  private lastPicture?: HTMLCanvasElement;
  private cancelStarvation?: CancelTimer;

  constructor(
    viewId: string,
    private readonly files: PreloadedFiles,
  ) {
    const view = elementViews.find(viewId);
    super();
    const {element} = this;
    element.playsInline = true;
    element.preload = 'auto';
    Object.assign(element.style, {position: 'absolute', inset: '0', width: '100%', height: '100%'});
    this.setDisplayMode(DisplayMode.Contain);
    view.append(element);
    connection.join(this);

    this.on('loadedmetadata', () => this.reportInfo());
    // A start position is sought only after the first data: its frame is the first one that counts.
    this.on('loadeddata', () => this.showFrame());
    this.on('seeked', () => this.showFrame());
    this.on('canplay', () => this.setStarving(false));
    this.on('waiting', () => this.setStarving(true));
    this.on('progress', () => this.cancelStarvation && this.watchStarvation());
    this.on('timeupdate', () => {
      if (this.hasFrame && !element.seeking) this.reportTime(element.currentTime);
    });
    this.on('playing', () => {
      this.setStarving(false);
      this.reportPlaybackState(PlaybackState.Playing);
    });
    this.on('pause', () => {
      if (this.playbackState === PlaybackState.Playing) this.reportPlaybackState(PlaybackState.Paused);
    });
    this.on('ended', () => this.reportEnd());
    this.on('error', () => void this.explainError());
  }

  protected load(source: VideoSource) {
    this.keepPicture();
    this.releaseFile();
    const file = this.files.take(source);
    if (!file && !networkControls.isOnline) {
      queueMicrotask(() => this.source === source && this.loseNetwork());
      return;
    }
    if (file) this.fileUrl = URL.createObjectURL(file);
    this.element.src = this.fileUrl ?? source.url;
    this.setStarving(true);
  }

  /** Loads no further than it must while other players need the line more. */
  giveWay(isGivingWay: boolean) {
    this.element.preload = isGivingWay ? 'metadata' : 'auto';
  }

  /** What is buffered plays on; what has shown nothing yet never will. */
  loseNetwork() {
    if (!this.fileUrl && !this.hasFrame) this.fail('offline', VideoErrorCode.Offline);
  }

  override fail(message: string, code: number) {
    this.stopStarving();
    super.fail(message, code);
  }

  override close(options?: {stopPip: boolean}) {
    const {element} = this;
    if (options?.stopPip && document.pictureInPictureElement === element)
      void document.exitPictureInPicture();
    this.listening.abort();
    this.stopStarving();
    connection.leave(this);
    super.close();
    element.pause();
    // Only an element without a source gives its decoder and buffers back at once.
    element.removeAttribute('src');
    element.load();
    element.remove();
    this.dropPicture();
    this.releaseFile();
  }

  setStartTime(seconds: number) {
    this.element.currentTime = seconds;
  }

  play() {
    const {source} = this;
    if (!source || this.failure) return;
    this.element.play().catch((error: DOMException) => {
      if (error.name === 'NotAllowedError' && this.source === source)
        this.reportPlaybackState(PlaybackState.Refused);
    });
  }

  pause() {
    this.element.pause();
  }

  stop() {
    this.element.pause();
    this.reportPlaybackState(PlaybackState.Stopped);
  }

  setPlaybackSpeed(rate: number) {
    this.rate = rate;
    // The default is what a new source starts with.
    this.element.defaultPlaybackRate = rate;
    this.element.playbackRate = rate;
  }

  setLooping(looping: boolean) {
    this.element.loop = looping;
  }

  setMuted(muted: boolean) {
    const wasPlaying = !this.element.paused;
    this.element.muted = muted;
    // Browsers stop a player that gets its sound before the viewer has touched the page.
    if (wasPlaying && this.element.paused) this.reportPlaybackState(PlaybackState.Refused);
  }

  setDisplayMode(mode: DisplayMode) {
    this.element.style.objectFit = mode === DisplayMode.Cover ? 'cover' : 'contain';
  }

  setKeepScreenOn() {
    // A browser keeps the screen on while a video plays.
  }

  getDuration = () => (Number.isFinite(this.element.duration) ? this.element.duration : 0);
  getCurrentPlaybackTime = () => this.element.currentTime;

  private on(type: keyof HTMLVideoElementEventMap, run: () => void) {
    this.element.addEventListener(type, run, {signal: this.listening.signal});
  }

  private showFrame() {
    if (this.element.seeking) return;
    this.dropPicture();
    this.reportFrame();
  }

  /** A new source empties the element: its last frame stays up until the next one is there. */
  private keepPicture() {
    const {element} = this;
    this.dropPicture();
    if (element.readyState < element.HAVE_CURRENT_DATA) return;
    const picture = document.createElement('canvas');
    picture.width = element.videoWidth;
    picture.height = element.videoHeight;
    picture.style.cssText = element.style.cssText;
    picture.getContext('2d')?.drawImage(element, 0, 0);
    element.before(picture);
    this.lastPicture = picture;
  }

  private dropPicture() {
    this.lastPicture?.remove();
    this.lastPicture = undefined;
  }

  private setStarving(isStarving: boolean) {
    if (this.failure) return;
    if (!isStarving) this.stopStarving();
    else {
      connection.setWaiting(this, !this.fileUrl);
      this.watchStarvation();
    }
    this.reportLoadState(isStarving ? LoadState.Stalled : LoadState.Playable);
  }

  private watchStarvation() {
    this.cancelStarvation?.();
    this.cancelStarvation = clock.after(STARVED_AFTER_MS, () =>
      this.fail(
        'no data arrives',
        networkControls.isOnline ? VideoErrorCode.Timeout : VideoErrorCode.Offline,
      ),
    );
  }

  private stopStarving() {
    connection.setWaiting(this, false);
    this.cancelStarvation?.();
    this.cancelStarvation = undefined;
  }

  private async explainError() {
    const {source, element} = this;
    const {error} = element;
    if (!source || !error) return;
    if (this.fileUrl) this.files.discard(source);
    const code = this.fileUrl ? VideoErrorCode.Decoder : await findErrorCode(error, source.url);
    if (this.source === source) this.fail(error.message, code);
  }

  private releaseFile() {
    if (this.fileUrl) URL.revokeObjectURL(this.fileUrl);
    this.fileUrl = undefined;
  }
}

async function findErrorCode(error: MediaError, url: string) {
  if (!networkControls.isOnline) return VideoErrorCode.Offline;
  if (error.code === error.MEDIA_ERR_NETWORK) return VideoErrorCode.Network;
  if (error.code === error.MEDIA_ERR_DECODE) return VideoErrorCode.Decoder;
  // "Source not supported" also stands for an address that answers with an error or not at all.
  try {
    const response = await fetch(url, {headers: {Range: 'bytes=0-0'}});
    void response.body?.cancel();
    return response.ok ? VideoErrorCode.Decoder : VideoErrorCode.Http;
  } catch {
    return VideoErrorCode.Network;
  }
}
