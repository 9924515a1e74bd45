import {type WatchHistoryEntry} from '#/core/records/WatchHistoryEntry';

type Place = {
  watchHistory: WatchHistoryEntry | null;
  /** In the player's list, trailers included. */
  episodeIndex: number;
  countTrailers: number;
  isLast: boolean;
};

/** Where the viewer left the episode, in seconds; nothing for every episode but the one watched last. */
export function getHistoryResumeTimeSec({watchHistory, episodeIndex, countTrailers, isLast}: Place) {
  const {currentEpisode, episodes = [], finished} = watchHistory ?? {};
  if (currentEpisode === undefined || episodeIndex !== currentEpisode - 1 + countTrailers) return undefined;
  const episode = episodes.find(entry => entry.currentEpisode === currentEpisode);
  return finished && isLast ? undefined : episode?.time;
}
