import {type VideoFailure} from './VideoFailure';

export type VideoSource = {
  url: string;
  /** Players and preloads of one key share what is stored of it. */
  cacheKey: string;
  /** A file on the device plays without a network, and is never at fault for one. */
  needsNetwork?: boolean;
};

/**
 * What stops a player beside the app: the browser lets no sound start before the viewer has touched the page, or
 * another app, a pulled plug or a media key has interrupted it.
 */
export type StopReason = 'refused' | 'interrupted';

/** Times are in seconds. */
export type VideoEvents = {
  /** The first frame of the source is there, at its start position. */
  onFrame(): void;
  onTime(position: number): void;
  onPlaying(): void;
  onStopped(reason: StopReason): void;
  /** A media key asks for it. It rests until the app plays it. */
  onResumeAsked(): void;
  onStall(isStalled: boolean): void;
  /** The lines to draw; empty between cues. */
  onSubtitle(text: string): void;
  onEnd(): void;
  onError(failure: VideoFailure): void;
};

/** Give it to a `PlayerView` to see its picture. */
export interface VideoPlayer {
  readonly position: number;
  /** 0 while unknown. */
  readonly duration: number;
  /**
   * Loads at once, so that the picture is there before anyone asks to play. The last picture stays up until then, and
   * what played plays on.
   */
  load(source: VideoSource, position: number): void;
  play(): void;
  pause(): void;
  seek(position: number): void;
  /** Frees decoder and memory; the player is of no use afterwards. */
  close(): void;
  setSpeed(rate: number): void;
  setMuted(isMuted: boolean): void;
  /** The address of a WebVTT file; null: none show. */
  setSubtitles(url: string | null): void;
}

export interface VideoEngine {
  /** Before any player. Preloaded files may take so many bytes. */
  start(maxCacheSize: number): Promise<void>;
  createPlayer(events: VideoEvents): VideoPlayer;
  /** Replaces what is preloaded, first things first. */
  preload(sources: VideoSource[]): void;
}
