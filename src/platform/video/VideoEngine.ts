export type VideoSource = {url: string; cacheKey: string; vid: string};

type VideoEnvironment = {
  AppName: string;
  PackageName: string;
  AppChannel: string;
  AppVersion: string;
  OpenLog: boolean;
  /** Bytes that preloaded files may take. */
  MaxCacheSize: number;
  DownloadDirectory: string;
  MaxDownloadOperationCount: number;
  LimitFreeDiskSize: number;
};

export enum DisplayMode {
  Contain = 1,
  Cover = 3,
}

export enum LoadState {
  Playable = 1,
  Stalled = 2,
}

export enum PlaybackState {
  Stopped = 0,
  Playing = 1,
  Paused = 2,
  /** The browser lets no sound start before the viewer has touched the page. */
  Refused = 3,
}

export enum VideoErrorCode {
  Unknown = 0,
  Http = -499899,
  Network = -499975,
  Timeout = -499982,
  Decoder = -499978,
  Offline = -9960,
}

export type SubtitleInfo = {
  sub_id: number;
  language: string;
  language_id: number;
  url: string;
  format: 'webvtt';
};

export type PlayerListener = {
  onFetchedVideoInfo?(player: VideoPlayer): void;
  /** The first frame of the source is there, at its start position. */
  onReadyToDisplay?(player: VideoPlayer): void;
  onCurrentPlaybackTimeUpdate?(seconds: number): void;
  onDidFinish?(player: VideoPlayer): void;
  onLoadStateChanged?(player: VideoPlayer, state: LoadState): void;
  onPlaybackStateChanged?(player: VideoPlayer, state: PlaybackState): void;
  onError?(message: string, code: number): void;
};

export interface VideoPlayer {
  /** Starts to load at once, so that the first frame is there before anyone asks to play. */
  setVideoSource(source: VideoSource): void;
  /** Where the source starts; once it is loaded, a seek. */
  setStartTime(seconds: number): void;
  play(): void;
  pause(): void;
  /** Leaves the last frame in the view. */
  stop(): void;
  /** Frees decoder and memory; the player is of no use afterwards. */
  close(options?: {stopPip: boolean}): void;

  setPlaybackSpeed(rate: number): void;
  setLooping(looping: boolean): void;
  setMuted(muted: boolean): void;
  setDisplayMode(mode: DisplayMode): void;
  setKeepScreenOn(keepOn: boolean): void;
  /** Tuning numbers of the engine; one that it doesn't know changes nothing. */
  setAndroidIntOption(option: number, value: number): void;

  /** Seconds; 0 while unknown. */
  getDuration(): number;
  getCurrentPlaybackTime(): number;

  /** Replaces the former listener. What it missed (first frame, stall, error) is told to it next. */
  setListener(listener: PlayerListener): void;

  enableSubThread(enabled: boolean): void;
  setSubDesInfoModel(model: {list: SubtitleInfo[]}): void;
  /** Without a choice the first of the list shows. */
  selectSubtitle(subId: number): void;
  enableSubtitle(enabled: boolean): void;
  /** An empty content ends a cue. */
  setSubtitleCallback(callback: {onSubtitleInfoCallback(info: {content: string}): void}): void;
}

export interface VideoEngine {
  /** Players and preloads work only once this is through. */
  initEnv(environment: VideoEnvironment): Promise<void>;
  createDirectUrlSource(source: VideoSource): VideoSource;
  /** Fails with "unknown instanceId" until the view with that id is there. */
  initPlayer(options: {viewId: string}): Promise<VideoPlayer>;
  setActiveAudioSession(active: boolean): void;
  enableEngineStrategy(type: 'preload', scene: 'smallVideo'): void;
  /** Replaces what is preloaded, first things first. */
  setStrategySources(sources: VideoSource[]): void;
}
