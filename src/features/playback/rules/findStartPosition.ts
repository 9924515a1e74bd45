import {type RootState} from '#/core/store/RootState';
import {findLastPlace} from '#/features/library/history/placeNotes';
import {selectorCountTrailers} from '#/state/catalogue/seriesSelectors';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';

import {type EpisodeCell} from '../controls/EpisodeCell';
import {getHistoryResumeTimeSec} from '../source/getHistoryResumeTimeSec';
import {getOpeningIndex} from './getOpeningIndex';

/** Where an episode starts, in seconds. */
export function findStartPosition(state: RootState, cell: EpisodeCell) {
  const {video, index, isLast, series, route, playlist} = cell;
  if (playlist.isLooping) return 0;
  const last = findLastPlace(state, series.videoId);
  if (last?.chapterId === video.chapterId) return last.position;

  const watchHistory = selectorWatchHistoryById(state, series.videoId);
  const countTrailers = selectorCountTrailers(state);
  if (watchHistory?.updatedAt)
    return getHistoryResumeTimeSec({watchHistory, episodeIndex: index, countTrailers, isLast}) ?? 0;
  const isOpened = index === getOpeningIndex(route.order ?? 0, countTrailers);
  return (isOpened && route.startPositionSec) || 0;
}
