import {useRef} from 'react';

import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {dispatch, getState} from '#/core/store/appStore';
import {type VideoEnd} from '#/features/playback/controls/EpisodeCell';
import {reportSeriesFinish} from '#/features/playback/events/reportSeriesFinish';
import {addWatchedEpisode} from '#/state/library/savedSlice';
import {selectorActiveIndex, selectorIsHorizontalFormat} from '#/state/playback/playerSelectors';
import {setActiveIndex} from '#/state/playback/playerSlice';

import {isSaveTooltipSettled} from '../actions/isSaveTooltipSettled';
import {continueSeriesEnd} from '../seriesEnd/continueSeriesEnd';

/** What follows an episode: the next one, and after the last one what the series' end has to offer. */
export function useEpisodeEnd(
  series: SeriesRecord,
  episodes: readonly EpisodeListEntry[],
  place?: string,
  /** In place of the series' end, for a player in landscape. */
  startHorizontalFinish?: () => void,
) {
  const isFinishReported = useRef(false);
  return ({isLast, episodeId}: VideoEnd) => {
    countForSaveTooltip(series.videoId, episodeId);
    if (!isLast) return void dispatch(setActiveIndex(selectorActiveIndex(getState()) + 1));
    if (!isFinishReported.current) reportSeriesFinish(series, episodes, place);
    isFinishReported.current = true;
    if (startHorizontalFinish && selectorIsHorizontalFormat(getState())) startHorizontalFinish();
    else continueSeriesEnd({series, episodes});
  };
}

/** Who has watched a few episodes is invited to save the series. */
function countForSaveTooltip(seriesId: string, episodeId: string) {
  if (!isSaveTooltipSettled(getState(), seriesId)) dispatch(addWatchedEpisode({seriesId, episodeId}));
}
