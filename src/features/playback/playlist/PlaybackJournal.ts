import {type Progress} from '../controls/PlaybackProgress';
import {type TogglePlace} from '../controls/PlayerControls';
import {type PlayedEpisode} from '../events/PlayedEpisode';

/** Hears of the episode in view, for history, events and what waits for a picture. Each list writes down its own. */
export type PlaybackJournal = {
  /** The viewer sees the picture. */
  onPicture?(): void;
  onPlaying?(): void;
  /** Once each time that the episode comes into view, also when something keeps it from playing. */
  onArrival?(episode: PlayedEpisode, position: number): void;
  /** Once each time that the episode comes into view and is to play; its picture may still be on its way. */
  onStart?(episode: PlayedEpisode): void;
  /** The viewer paused it or let it go on. */
  onToggle?(episode: PlayedEpisode, isStart: boolean, place: TogglePlace): void;
  /** Each second that is played. */
  onSecond?(episode: PlayedEpisode, position: number): void;
  /** The viewer pauses, or may not come back. */
  save?(episode: PlayedEpisode, position: number): void;
  onFinish?(episode: PlayedEpisode, progress: Progress, isLast: boolean): void;
  /** Without progress nothing was played yet, or all of it. */
  onBackground?(episode: PlayedEpisode, progress: Progress | undefined, wasPlaying: boolean): void;
  onForeground?(episode: PlayedEpisode, playsOn: boolean): void;
};
