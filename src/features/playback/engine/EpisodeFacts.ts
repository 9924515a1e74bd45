import {type EpisodeCell} from '../controls/EpisodeCell';

/** What the episode's player learns from its cell; everything else it reads from the store. */
export type EpisodeFacts = EpisodeCell & {
  /** The player's screen is in front. */
  isFocused: boolean;
  toastTopOffset: number;
};
