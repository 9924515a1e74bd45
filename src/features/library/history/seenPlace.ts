import {type RootState} from '#/core/store/RootState';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';

import {findLastPlace} from './placeNotes';

type SeenPlace = {episodeNumber: number; seconds: number};

/** Where a viewer who knows the series goes on. */
export function findSeenPlace(state: RootState, seriesId: string): SeenPlace | undefined {
  const last = findLastPlace(state, seriesId);
  if (last) return {episodeNumber: last.episodeNumber, seconds: last.position};
  const history = selectorWatchHistoryById(state, seriesId);
  if (!history) return undefined;
  const {currentEpisode: episodeNumber = 1, episodes = []} = history;
  const episode = episodes.find(({currentEpisode}) => currentEpisode === episodeNumber);
  return {episodeNumber, seconds: Number(episode?.time) || 0};
}

/** Nobody is led back to what they have just seen. */
export const isFarther = (place: SeenPlace, seen: SeenPlace | undefined) =>
  !seen ||
  place.episodeNumber > seen.episodeNumber ||
  (place.episodeNumber === seen.episodeNumber && place.seconds > seen.seconds);
