import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {clock, type CancelTimer} from '#/platform/clock/clock';
import {
  type DisplayMode,
  LoadState,
  type PlaybackState,
  type PlayerListener,
  type VideoEngine,
  type VideoPlayer,
} from '#/platform/video/VideoEngine';

import {createVideoSource} from '../source/createVideoSource';
import {type ResolvedVideoSource} from '../source/resolveVideoSource';
import {initPlayerWithRetry} from './initPlayerWithRetry';
import {schedulePlayerClose} from './schedulePlayerClose';

/** Who swipes past an episode makes no player for it. */
const CREATION_DELAY_MS = 50;
const FAILED_PLAYER_LIVES_MS = 100;
const BUFFERING_SHOWS_AFTER_MS = 2_000;

/** What the engine is told beside its standard, by the numbers of its options. */
const ENGINE_OPTIONS = {HLS_STUCK_OPTIMIZE: 46494, MAX_ERROR_COUNT: 5095};
const ENGINE_MAX_ERROR_COUNT = 2;

type Events = {
  /** The player is there: it waits for its first source. */
  onOpen(): void;
  onOpenFailed(error: unknown): void;
  onFrame(): void;
  onTime(position: number): void;
  onPlaybackState(state: PlaybackState): void;
  onBuffering(isBuffering: boolean): void;
  onSubtitle(text: string): void;
  onEnd(): void;
  onError(message: string, code: number): void;
};

/** The one player of a cell. What a player reports after it was given up is not heard. */
export class VideoSlot {
  /** The current source has shown a picture. */
  hasFrame = false;
  private player?: VideoPlayer;
  private opening?: symbol;
  private source?: ResolvedVideoSource;
  private cancelBuffering?: CancelTimer;

  constructor(
    private readonly engine: VideoEngine,
    private readonly viewId: string,
    private readonly events: Events,
  ) {}

  get isOpen() {
    return this.player !== undefined;
  }

  get isTaken() {
    return this.isOpen || this.opening !== undefined;
  }

  get position() {
    const {startPosition = 0} = this.source ?? {};
    return Math.max(0, (this.player?.getCurrentPlaybackTime() ?? 0) - startPosition);
  }

  /** Of the excerpt, where the episode is one; 0 while unknown. */
  get duration() {
    const {startPosition = 0, cropEnd} = this.source ?? {};
    return Math.max(0, (cropEnd ?? this.player?.getDuration() ?? 0) - startPosition);
  }

  async open() {
    const opening = Symbol();
    this.opening = opening;
    const isWanted = () => this.opening === opening;
    try {
      await clock.sleep(CREATION_DELAY_MS);
      const player = await initPlayerWithRetry(this.engine, this.viewId, isWanted);
      if (!isWanted()) return player?.close();
      this.opening = undefined;
      if (player) this.take(player);
    } catch (error) {
      if (!isWanted()) return;
      this.opening = undefined;
      this.events.onOpenFailed(error);
    }
  }

  /** Keeps the last picture up until the new source shows its first one. */
  load(source: ResolvedVideoSource, position: number) {
    this.source = source;
    this.hasFrame = false;
    this.player?.setVideoSource(createVideoSource(this.engine, source.videoUrl, source.vid));
    this.seek(position);
  }

  /** The cell needs no player any more. */
  release() {
    this.giveUp();
  }

  /** The player failed: another one takes its place. */
  drop() {
    this.giveUp(FAILED_PLAYER_LIVES_MS);
  }

  play() {
    if (!this.player) return;
    this.engine.setActiveAudioSession(true);
    this.player.play();
  }

  pause() {
    this.player?.pause();
  }

  seek(position: number) {
    this.player?.setStartTime((this.source?.startPosition ?? 0) + position);
  }

  /** For when somebody answers its errors. */
  reportErrorsEarly() {
    this.player?.setAndroidIntOption(ENGINE_OPTIONS.HLS_STUCK_OPTIMIZE, 1);
    this.player?.setAndroidIntOption(ENGINE_OPTIONS.MAX_ERROR_COUNT, ENGINE_MAX_ERROR_COUNT);
  }

  setDisplayMode(mode: DisplayMode) {
    this.player?.setDisplayMode(mode);
  }

  setSpeed(speed: number) {
    this.player?.setPlaybackSpeed(speed);
  }

  /** Without a language none show. */
  setSubtitles(subtitles: EpisodeRecord['subs'] = {}, language: string | null) {
    const languages = Object.keys(subtitles);
    this.player?.setSubDesInfoModel({
      list: languages.map((code, index) => ({
        sub_id: index,
        language: code,
        language_id: index,
        url: subtitles[code] ?? '',
        format: 'webvtt',
      })),
    });
    if (language !== null) this.player?.selectSubtitle(languages.indexOf(language));
    this.player?.enableSubtitle(language !== null);
  }

  private take(player: VideoPlayer) {
    this.player = player;
    player.enableSubThread(true);
    player.setKeepScreenOn(true);
    player.setSubtitleCallback({
      onSubtitleInfoCallback: ({content}) => this.player === player && this.events.onSubtitle(content),
    });
    player.setListener(this.listenTo(player));
    this.events.onOpen();
  }

  private listenTo(player: VideoPlayer): PlayerListener {
    const whileHere =
      <Arguments extends unknown[]>(run: (...given: Arguments) => void) =>
      (...given: Arguments) => {
        if (this.player === player) run(...given);
      };
    return {
      onReadyToDisplay: whileHere(() => {
        this.hasFrame = true;
        this.events.onFrame();
      }),
      onCurrentPlaybackTimeUpdate: whileHere(seconds => this.followTime(seconds)),
      onLoadStateChanged: whileHere((_, state) => this.followStall(state === LoadState.Stalled)),
      onPlaybackStateChanged: whileHere((_, state) => this.events.onPlaybackState(state)),
      onDidFinish: whileHere(() => this.events.onEnd()),
      onError: whileHere((message, code) => this.events.onError(message, code)),
    };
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

  private giveUp(lives?: number) {
    const {player} = this;
    this.player = undefined;
    this.opening = undefined;
    this.hasFrame = false;
    this.followStall(false);
    if (player) schedulePlayerClose(player, lives);
  }
}
