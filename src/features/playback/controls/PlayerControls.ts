import {type VideoSlot} from '../engine/VideoSlot';
import {type LoaderStage, type PlayerLoadError} from '../load/PlayerLoadError';
import {type PlaybackProgress} from './PlaybackProgress';

/** What there is to draw of an episode. It changes a few times; the position is apart, in `progress`. */
export type PlaybackView = {
  paused: boolean;
  /** The browser starts no sound before the viewer has touched the page: the next tap plays. */
  isTapNeeded: boolean;
  /** It plays without sound for the same reason: the next `setPaused(false)` gives it back. */
  isSilent: boolean;
  /** There is no picture to see, or the episode has ended. */
  showPoster: boolean;
  hasPicture: boolean;
  posterUrl: string;
  /** After the end: the next episode's. It is loaded by then. */
  endPosterUrl: string;
  /** The cue to draw; empty between cues. */
  subtitle: string;
  isBuffering: boolean;
  isSwitchingQuality: boolean;
  loaderStage: LoaderStage;
  loadError: PlayerLoadError | null;
};

/** Where a play or pause was asked for, as events name it. */
export type TogglePlace = 'Double_Tap' | 'Player_Footer' | 'Keyboard';

export type PlayerCommands = {
  /** Resuming is refused, and the confirmation opened, while the viewer's age is not confirmed. */
  setPaused: (paused: boolean) => void;
  /** A viewer's play or pause: saves the position before a pause and reports itself. */
  togglePaused: (place: TogglePlace) => void;
  setShowControls: (show: boolean) => void;
  singleTap: () => void;
  doubleTap: () => void;
  /** To a position in seconds. */
  seek: (position: number) => void;
  /** Another speed for as long as a finger rests; nothing goes back to the chosen one. */
  holdSpeed: (speed?: number) => void;
  /** The action is what "message_action" reports. */
  retryFromLoadError: (action: string) => void;
};

export type PlayerControls = PlaybackView &
  PlayerCommands & {
    showControls: boolean;
    /** For `VideoPicture`. */
    slot: VideoSlot;
    isInViewport: boolean;
    /** For `usePlaybackProgress`: the position moves several times a second. */
    progress: PlaybackProgress;
    /** What the header's back button and the back key call. */
    requestPlayerExit: () => void;
  };
