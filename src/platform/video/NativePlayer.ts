import {createVideoPlayer, type VideoPlayer as NativeVideo} from 'expo-video';

import {type CancelTimer, clock} from '../clock/clock';
import {createSignal} from '../signal';
import {BasePlayer} from './BasePlayer';
import {findNativeErrorCode} from './findNativeErrorCode';
import {isStreamed} from './isStreamed';
import {type VideoSource} from './VideoPlayer';

const TIME_UPDATE_SECONDS = 0.25;
/** A view must have let go of a video before it is released. */
const RELEASE_AFTER_MS = 100;
/** So long after the app's own wish a video may still tell of the former one. */
const ANSWER_TAKES_MS = 150;

export type Picture = {id: number; video: NativeVideo; onFrame(): void};

let lastId = 0;

/**
 * A player over the device's own ones: each source has one for itself, since a video that gets another source
 * loses its picture at once.
 */
export class NativePlayer extends BasePlayer {
  /** From the bottom to the top: the last one is the current source's. */
  private pictures: readonly Picture[] = [];
  /** The one that viewers see. */
  private shown?: Picture;
  private readonly changed = createSignal();
  /** The position is told from time to time: asking for it would wait for the interface's thread. */
  private told = {position: 0, at: 0};
  private dropQuestion?: CancelTimer;

  readonly getPictures = () => this.pictures;
  readonly subscribe = (listener: () => void) => this.changed.subscribe(listener);

  get position() {
    const {position, at} = this.told;
    return this.isMoving ? position + ((clock.monotonicNow() - at) / 1000) * this.rate : position;
  }

  get duration() {
    return this.video?.duration ?? 0;
  }

  private get video() {
    return this.pictures.at(-1)?.video;
  }

  protected open({url}: VideoSource, position: number) {
    const video = createVideoPlayer({uri: url, useCaching: isStreamed(url)});
    video.preservesPitch = true;
    video.playbackRate = this.rate;
    video.muted = this.isMuted;
    // By itself a video keeps the screen on from its birth to its end.
    video.keepScreenOnWhilePlaying = false;
    this.listenTo(video);
    if (this.shown) rest(this.shown.video);
    const picture = {id: ++lastId, video, onFrame: () => this.showFrame(picture)};
    this.replacePictures(this.shown ? [this.shown, picture] : [picture]);
    this.seek(position);
  }

  override close() {
    super.close();
    this.replacePictures([]);
  }

  seek(position: number) {
    this.told = {position, at: clock.monotonicNow()};
    if (this.video) this.video.currentTime = position;
  }

  setSpeed(rate: number) {
    this.told = {position: this.position, at: clock.monotonicNow()};
    this.rate = rate;
    if (this.video) this.video.playbackRate = rate;
  }

  setMuted(isMuted: boolean) {
    this.isMuted = isMuted;
    if (this.video) this.video.muted = isMuted;
  }

  /** Headphones were pulled out: nobody else shall hear the film. */
  unplug() {
    if (!this.isMuted) this.reportStop('interrupted');
  }

  protected startPlaying() {
    this.dropQuestion?.();
    const {video} = this;
    if (!video) return;
    video.keepScreenOnWhilePlaying = true;
    video.timeUpdateEventInterval = TIME_UPDATE_SECONDS;
    video.play();
  }

  protected stopPlaying() {
    this.dropQuestion?.();
    if (this.video) rest(this.video);
  }

  private listenTo(video: NativeVideo) {
    const whileCurrent =
      <Event>(run: (event: Event) => void) =>
      (event: Event) => {
        if (this.video === video) run(event);
      };
    let status = video.status;
    video.addListener(
      'timeUpdate',
      whileCurrent(({currentTime}) => {
        this.told = {position: currentTime, at: clock.monotonicNow()};
        this.reportTime(currentTime);
      }),
    );
    video.addListener(
      'playingChange',
      whileCurrent(({isPlaying}) => {
        if (isPlaying && this.isWanted) this.reportPlaying();
        else if (status === 'readyToPlay') this.askDevice(video);
      }),
    );
    video.addListener(
      'playToEnd',
      whileCurrent<void>(() => this.reportEnd()),
    );
    video.addListener(
      'statusChange',
      whileCurrent(({status: now, error}) => {
        status = now;
        if (now === 'error') this.fail(error?.message ?? '', findNativeErrorCode(error?.message ?? ''));
        else if (now !== 'idle') this.reportStall(now === 'loading');
        // Who stops a video that still loads tells nobody.
        if (now === 'readyToPlay') this.askDevice(video);
      }),
    );
  }

  /**
   * Another app takes the sound, a headset has a button: a video plays and rests without the app's word, too. The
   * app's next wish settles the question, which waits as long as the app is in the background.
   */
  private askDevice(video: NativeVideo) {
    this.dropQuestion?.();
    this.dropQuestion = clock.after(ANSWER_TAKES_MS, () => {
      if (this.video !== video || video.status !== 'readyToPlay' || video.playing === this.isWanted) return;
      if (video.playing) this.reportResumeAsked();
      else this.reportStop('interrupted');
    });
  }

  private showFrame(picture: Picture) {
    if (this.video !== picture.video) return;
    this.shown = picture;
    if (this.pictures.length > 1) this.replacePictures([picture]);
    this.reportFrame();
  }

  private replacePictures(pictures: readonly Picture[]) {
    const gone = this.pictures.filter(picture => !pictures.includes(picture));
    this.pictures = pictures;
    this.changed.emit();
    for (const {video} of gone) {
      rest(video);
      clock.after(RELEASE_AFTER_MS, () => video.release());
    }
  }
}

function rest(video: NativeVideo) {
  video.pause();
  video.keepScreenOnWhilePlaying = false;
  video.timeUpdateEventInterval = 0;
}
