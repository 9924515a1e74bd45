import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getSeriesAnalyticsParams} from '#/analytics/seriesParameters';
import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {dispatch, getState} from '#/core/store/appStore';
import {handleSeriesFinishedEvent} from '#/features/catalogue/series/handleSeriesFinishedEvent';
import {attributionBridge} from '#/platform/services';
import {setLastCompletedSeriesId} from '#/state/library/recommendedSeriesSlice';
import {selectorUser} from '#/state/profile/userSelectors';

import {describeSeriesKind} from './describeEpisode';

export function reportSeriesFinish(
  series: SeriesRecord,
  episodes: readonly EpisodeListEntry[],
  place?: string,
) {
  const names = getSeriesAnalyticsParams(series);
  const last = episodes.at(-1);
  AnalyticsModule.getInstance().logEvent('series_finished', {
    place,
    ...names,
    episode_id: last?.chapterId,
    episode_number: String(last?.position),
    millisecond_id: '-1',
    ...describeSeriesKind(series),
    is_remove_content_app: series.isRemoveContentApp,
  });
  attributionBridge.logEvent('series_finished', names);
  dispatch(setLastCompletedSeriesId(series.videoId));
  const userId = selectorUser(getState())?.userId;
  if (userId) void dispatch(handleSeriesFinishedEvent({userId, series, place, data: episodes}));
}
