import {clock, type CancelTimer} from '#/platform/clock/clock';
import {createSignal} from '#/platform/signal';
import {videoEngine} from '#/platform/video/engine';
import {type VideoFailure} from '#/platform/video/VideoFailure';
import {type StopReason, type VideoEvents, type VideoPlayer} from '#/platform/video/VideoPlayer';

import {createVideoSource} from '../source/createVideoSource';
import {schedulePlayerClose} from './schedulePlayerClose';

const BUFFERING_SHOWS_AFTER_MS = 2_000;

/** A file, or an excerpt of one. Times are in seconds. */
export type SlotSource = {url: string; needsNetwork?: boolean; startPosition?: number; cropEnd?: number};

type Events = {
  onFrame(): void;
  onTime(position: number): void;
  onPlaying?(): void;
  onStopped(reason: StopReason): void;
  onResumeAsked?(): void;
  onBuffering(isBuffering: boolean): void;
  onSubtitle?(text: string): void;
  onEnd(): void;
  onError(failure: VideoFailure): void;
};

/**
 * The one player of a cell, and the picture that the cell shows. What is asked of it before the player is there counts
 * for the one that comes. A player that was given up leaves its last picture for a while, and is not heard any more.
 */
export class VideoSlot {
  /** The current source has shown a picture. */
  hasFrame = false;
  /** There is one to see, be it the former source's. */
  hasPicture = false;
  private player?: VideoPlayer;
  private shown: VideoPlayer | null = null;
  private readonly shownChanged = createSignal();
  private cancelOpening?: CancelTimer;
  private cancelBuffering?: CancelTimer;
  private source?: SlotSource;
  /** Where the source starts in its file. */
  private startsAt = 0;
  private isPlaying = false;
  private isMuted = false;
  private speed = 1;
  private subtitles: string | null = null;

  /** Who passes by within the delay makes no player. */
  constructor(
    private readonly events: Events,
    private readonly openingDelay = 50,
  ) {}

  /** For `VideoPicture`. */
  readonly getShown = () => this.shown;
  readonly subscribe = (listener: () => void) => this.shownChanged.subscribe(listener);

  get isTaken() {
    return this.player !== undefined || this.cancelOpening !== undefined;
  }

  get position() {
    const {startPosition = 0} = this.source ?? {};
    return Math.max(0, (this.player?.position ?? 0) - startPosition);
  }

  /** Of the excerpt, where there is one; 0 while unknown. */
  get duration() {
    const {startPosition = 0, cropEnd} = this.source ?? {};
    return Math.max(0, (cropEnd ?? this.player?.duration ?? 0) - startPosition);
  }

  /** Keeps the last picture up until the new source shows its first one. */
  load(source: SlotSource, position: number) {
    this.source = source;
    this.startsAt = (source.startPosition ?? 0) + position;
    this.hasFrame = false;
    if (this.player) this.player.load(createVideoSource(source), this.startsAt);
    else this.cancelOpening ??= clock.after(this.openingDelay, () => this.open());
  }

  /** Nobody needs the player any more. */
  release(lives?: number) {
    const {player} = this;
    this.player = undefined;
    this.source = undefined;
    this.cancelOpening?.();
    this.cancelOpening = undefined;
    this.hasFrame = false;
    this.hasPicture = false;
    this.followStall(false);
    if (player) schedulePlayerClose(player, () => this.shown === player && this.show(null), lives);
  }

  play() {
    this.isPlaying = true;
    this.player?.play();
  }

  pause() {
    this.isPlaying = false;
    this.player?.pause();
  }

  seek(position: number) {
    this.startsAt = (this.source?.startPosition ?? 0) + position;
    this.player?.seek(this.startsAt);
  }

  setSpeed(speed: number) {
    this.speed = speed;
    this.player?.setSpeed(speed);
  }

  setMuted(isMuted: boolean) {
    this.isMuted = isMuted;
    this.player?.setMuted(isMuted);
  }

  /** The address of a WebVTT file; null: none show. */
  setSubtitles(url: string | null) {
    if (url === this.subtitles) return;
    this.subtitles = url;
    this.player?.setSubtitles(url);
  }

  private open() {
    this.cancelOpening = undefined;
    const player = this.createPlayer();
    this.player = player;
    this.show(player);
    player.setSpeed(this.speed);
    player.setMuted(this.isMuted);
    player.setSubtitles(this.subtitles);
    player.load(createVideoSource(this.source!), this.startsAt);
    if (this.isPlaying) player.play();
  }

  private createPlayer() {
    const whileHere =
      <Arguments extends unknown[]>(run?: (...given: Arguments) => void) =>
      (...given: Arguments) => {
        if (this.player === player) run?.(...given);
      };
    const {events} = this;
    const listener: VideoEvents = {
      onFrame: whileHere(() => {
        this.hasFrame = true;
        this.hasPicture = true;
        events.onFrame();
      }),
      onTime: whileHere((seconds: number) => this.followTime(seconds)),
      onPlaying: whileHere(events.onPlaying),
      onStopped: whileHere(events.onStopped),
      onResumeAsked: whileHere(events.onResumeAsked),
      onStall: whileHere((isStalled: boolean) => this.followStall(isStalled)),
      onSubtitle: whileHere(events.onSubtitle),
      onEnd: whileHere(events.onEnd),
      onError: whileHere(events.onError),
    };
    const player: VideoPlayer = videoEngine.createPlayer(listener);
    return player;
  }

  private show(player: VideoPlayer | null) {
    this.shown = player;
    this.shownChanged.emit();
  }

  private followTime(seconds: number) {
    const {startPosition = 0, cropEnd = Infinity} = this.source ?? {};
    this.events.onTime(Math.max(0, seconds - startPosition));
    if (seconds < cropEnd) return;
    this.pause();
    this.events.onEnd();
  }

  /** Short stalls are none of the viewer's business. */
  private followStall(isStalled: boolean) {
    this.cancelBuffering?.();
    this.cancelBuffering = undefined;
    if (isStalled)
      this.cancelBuffering = clock.after(BUFFERING_SHOWS_AFTER_MS, () => this.events.onBuffering(true));
    else this.events.onBuffering(false);
  }
}
