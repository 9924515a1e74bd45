import {AnalyticsEventNames} from '#/analytics/AnalyticsEventNames';
import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {dispatch, getState} from '#/core/store/appStore';
import {handleSeriesFinishedEvent} from '#/features/catalogue/series/handleSeriesFinishedEvent';
import {describeSeriesKind} from '#/features/playback/events/describeEpisode';
import {setLastCompletedSeriesId} from '#/state/library/recommendedSeriesSlice';
import {selectorUser} from '#/state/profile/userSelectors';

import {MOVIE_PLACE} from './moviePlaylist';

export function reportMovieFinish(movie: SeriesRecord, episode: EpisodeRecord) {
  const {videoId, name, originalName, isRemoveContentApp} = movie;
  AnalyticsModule.getInstance().logEvent(AnalyticsEventNames.series_finished, {
    place: MOVIE_PLACE,
    series_id: videoId,
    series_name: originalName || name,
    episode_id: episode.chapterId,
    episode_number: String(episode.position),
    millisecond_id: '-1',
    ...describeSeriesKind(movie),
    is_remove_content_app: isRemoveContentApp,
  });
  dispatch(setLastCompletedSeriesId(videoId));
  const userId = selectorUser(getState())?.userId;
  if (userId) void dispatch(handleSeriesFinishedEvent({userId, series: movie, place: MOVIE_PLACE}));
}
