import {type EpisodeCell} from '../controls/EpisodeCell';

/** What the episode's player learns from its cell; everything else it reads from the store. */
export type EpisodeFacts = EpisodeCell & {
  /** The player's screen is in front. */
  isFocused: boolean;
  /** The viewer's choice plays now. */
  onSwitched?: (text: 'audioSetTo' | 'qualitySetTo', value: string) => void;
};
