export const EEpisodeSwitchSource = {
  PLAYER: 'Player',
  EPISODES_LIST: 'EpisodesList',
} as const;
export type EEpisodeSwitchSource = (typeof EEpisodeSwitchSource)[keyof typeof EEpisodeSwitchSource];
