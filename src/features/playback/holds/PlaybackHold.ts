import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type RootState} from '#/core/store/RootState';

/** The episode in view. */
export type HeldEpisode = {series: SeriesRecord; index: number};

/** A reason for which an episode rests, whatever the viewer does. */
export type PlaybackHold = {
  name: string;
  holds: (state: RootState, episode: HeldEpisode) => boolean;
  /** Asks the viewer for what is missing: when an episode meets the hold, and whenever the viewer tries to play. */
  ask?: (episode: HeldEpisode) => void;
  /** Holds an episode only until the viewer was asked. */
  isOffer?: boolean;
};
