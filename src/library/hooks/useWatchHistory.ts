import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';

import {saveEpisodeProgress} from '../requests/saveEpisodeProgress';
import {selectorWatchHistoryById} from '../state/watchHistorySelectors';

/** The history of the series on screen. `getTime` tells the position in seconds. */
export function useWatchHistory(series: SeriesRecord, episode: EpisodeRecord, getTime: () => number) {
  const dispatch = useAppDispatch();
  const watchHistoryById = useAppSelector(state => selectorWatchHistoryById(state, series.videoId));

  /** Saves the position; `finishedNow` when the episode was watched to its end. */
  const handleHistory = (finishedNow = false, isLast = false, onFirstFinish?: () => void) =>
    void dispatch(
      saveEpisodeProgress({series, episode, time: getTime(), finishedNow, isLast, onFirstFinish}),
    );

  return {handleHistory, watchHistoryById};
}
