import {clock} from '../clock/clock';
import {Subtitles} from './Subtitles';
import {livePlayers, simulatedDelay, simulatedFailure, type LivePlayer} from './videoControls';
import {
  LoadState,
  PlaybackState,
  type DisplayMode,
  type PlayerListener,
  type SubtitleInfo,
  type VideoPlayer,
  type VideoSource,
} from './VideoEngine';

/** What every player does alike: reports to its listener, subtitles, simulated failures. */
export abstract class BasePlayer implements VideoPlayer, LivePlayer {
  protected source?: VideoSource;
  protected hasInfo = false;
  protected hasFrame = false;
  protected loadState = LoadState.Playable;
  protected playbackState = PlaybackState.Stopped;
  protected rate = 1;
  protected failure?: {message: string; code: number};
  private listener: PlayerListener = {};
  private readonly subtitles = new Subtitles(() => ({
    position: this.getCurrentPlaybackTime(),
    rate:
      this.playbackState === PlaybackState.Playing && this.loadState === LoadState.Playable ? this.rate : 0,
  }));

  constructor() {
    livePlayers.add(this);
  }

  get url() {
    return this.source?.url ?? '';
  }

  setVideoSource(source: VideoSource) {
    this.source = source;
    this.hasInfo = false;
    this.hasFrame = false;
    this.loadState = LoadState.Playable;
    this.playbackState = PlaybackState.Stopped;
    this.failure = undefined;
    const code = simulatedFailure(source.url);
    const delay = simulatedDelay(source.url);
    // Told later, as a real failure would be.
    if (code !== undefined)
      queueMicrotask(() => this.source === source && this.fail('simulated failure', code));
    else if (delay > 0) this.loadLate(source, delay);
    else this.load(source);
  }

  close(_options?: {stopPip: boolean}) {
    this.listener = {};
    this.source = undefined;
    this.subtitles.close();
    livePlayers.delete(this);
  }

  setListener(listener: PlayerListener) {
    this.listener = listener;
    const {hasInfo, hasFrame, loadState, playbackState, failure} = this;
    queueMicrotask(() => {
      if (this.listener !== listener) return;
      if (hasInfo) listener.onFetchedVideoInfo?.(this);
      if (hasFrame) listener.onReadyToDisplay?.(this);
      if (loadState === LoadState.Stalled) listener.onLoadStateChanged?.(this, loadState);
      if (playbackState !== PlaybackState.Stopped) listener.onPlaybackStateChanged?.(this, playbackState);
      if (failure) listener.onError?.(failure.message, failure.code);
    });
  }

  fail(message: string, code: number) {
    if (!this.source || this.failure) return;
    this.failure = {message, code};
    this.pause();
    this.listener.onError?.(message, code);
  }

  enableSubThread(_enabled: boolean) {
    // Subtitles take no thread here.
  }
  setSubDesInfoModel = ({list}: {list: SubtitleInfo[]}) => this.subtitles.setList(list);
  selectSubtitle = (subId: number) => this.subtitles.choose(subId);
  enableSubtitle = (enabled: boolean) => this.subtitles.enable(enabled);
  setSubtitleCallback(callback: {onSubtitleInfoCallback(info: {content: string}): void}) {
    this.subtitles.setListener(content => callback.onSubtitleInfoCallback({content}));
  }
  setAndroidIntOption(_option: number, _value: number) {
    // Neither player has numbers to tune.
  }

  private loadLate(source: VideoSource, delay: number) {
    this.reportLoadState(LoadState.Stalled);
    clock.after(delay, () => {
      if (this.source === source && !this.failure) this.load(source);
    });
  }

  protected reportInfo() {
    if (this.hasInfo) return;
    this.hasInfo = true;
    this.listener.onFetchedVideoInfo?.(this);
  }

  protected reportFrame() {
    // After a failure the frame is still the former source's.
    if (this.hasFrame || this.failure) return;
    this.hasFrame = true;
    this.listener.onReadyToDisplay?.(this);
  }

  protected reportTime(seconds: number) {
    this.subtitles.follow();
    this.listener.onCurrentPlaybackTimeUpdate?.(seconds);
  }

  protected reportLoadState(state: LoadState) {
    if (state === this.loadState) return;
    this.loadState = state;
    this.subtitles.follow();
    this.listener.onLoadStateChanged?.(this, state);
  }

  protected reportPlaybackState(state: PlaybackState) {
    if (state === this.playbackState) return;
    this.playbackState = state;
    this.subtitles.follow();
    this.listener.onPlaybackStateChanged?.(this, state);
  }

  protected reportEnd() {
    // A device's player that has nothing to play counts as ended, from its birth on.
    if (this.hasFrame) this.listener.onDidFinish?.(this);
  }

  protected abstract load(source: VideoSource): void;
  abstract setStartTime(seconds: number): void;
  abstract play(): void;
  abstract pause(): void;
  abstract stop(): void;
  abstract setPlaybackSpeed(rate: number): void;
  abstract setLooping(looping: boolean): void;
  abstract setMuted(muted: boolean): void;
  abstract setDisplayMode(mode: DisplayMode): void;
  abstract setKeepScreenOn(keepOn: boolean): void;
  abstract getDuration(): number;
  abstract getCurrentPlaybackTime(): number;
}
