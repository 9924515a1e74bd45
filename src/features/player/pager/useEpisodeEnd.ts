import {useRef} from 'react';

import {AnalyticsEventNames} from '#/analytics/AnalyticsEventNames';
import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {dispatch, getState} from '#/core/store/appStore';
import {handleSeriesFinishedEvent} from '#/features/catalogue/series/handleSeriesFinishedEvent';
import {type VideoEnd} from '#/features/playback/controls/EpisodeCell';
import {describeSeriesKind} from '#/features/playback/events/describeEpisode';
import {attributionBridge} from '#/platform/services';
import {setLastCompletedSeriesId} from '#/state/library/recommendedSeriesSlice';
import {
  selectorHasSavedAfterTooltip,
  selectorIsSeriesSaved,
  selectorSaveTooltipDismissedSeriesIds,
} from '#/state/library/savedSelectors';
import {addWatchedEpisode} from '#/state/library/savedSlice';
import {selectorActiveIndex, selectorIsHorizontalFormat} from '#/state/playback/playerSelectors';
import {setActiveIndex} from '#/state/playback/playerSlice';
import {selectorUser} from '#/state/profile/userSelectors';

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

/** Who has watched a few episodes is invited to save the series, unless that was dealt with before. */
function countForSaveTooltip(seriesId: string, episodeId: string) {
  const state = getState();
  const isSettled =
    selectorIsSeriesSaved(state, seriesId) ||
    selectorHasSavedAfterTooltip(state) ||
    selectorSaveTooltipDismissedSeriesIds(state).includes(seriesId);
  if (!isSettled) dispatch(addWatchedEpisode({seriesId, episodeId}));
}

function reportSeriesFinish(series: SeriesRecord, episodes: readonly EpisodeListEntry[], place?: string) {
  const {videoId, name, originalName, isRemoveContentApp} = series;
  const names = {series_id: videoId, series_name: originalName || name};
  const last = episodes.at(-1);
  AnalyticsModule.getInstance().logEvent(AnalyticsEventNames.series_finished, {
    place,
    ...names,
    episode_id: last?.chapterId,
    episode_number: String(last?.position),
    millisecond_id: '-1',
    ...describeSeriesKind(series),
    is_remove_content_app: isRemoveContentApp,
  });
  attributionBridge.logEvent(AnalyticsEventNames.series_finished, names);
  dispatch(setLastCompletedSeriesId(videoId));
  const userId = selectorUser(getState())?.userId;
  if (userId) void dispatch(handleSeriesFinishedEvent({userId, series, place, data: episodes}));
}
