import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getIsLiveActionAnalyticsParam} from '#/analytics/seriesParameters';
import {dispatch, getState} from '#/core/store/appStore';
import {forgetLastPlace, notePlace, toPlace} from '#/features/library/history/placeNotes';
import {saveEpisodeProgress} from '#/features/library/history/saveEpisodeProgress';
import {type PlayedEpisode} from '#/features/playback/events/PlayedEpisode';
import {type PlaybackJournal} from '#/features/playback/playlist/PlaybackJournal';
import {enqueueOfflineWatchEvent, updateOfflineHistory} from '#/state/downloads/downloadSlice';
import {selectorCompletedEpisodes} from '#/state/downloads/downloadViews';
import {setLastCompletedSeriesId} from '#/state/library/recommendedSeriesSlice';
import {selectorUser} from '#/state/profile/userSelectors';

import {OFFLINE_ANALYTICS_PLACE} from '../frame/myDownloads';
import {buildOfflineWatchEvent, isSeriesLastEpisode} from './offlineWatchEvents';

const describe = ({series, video}: PlayedEpisode) => ({
  place: OFFLINE_ANALYTICS_PLACE,
  episode_number: String(video.position),
  series_name: series.name,
  series_id: series.videoId,
  series_type: 'series',
});

function queueEvent(
  type: 'media-play' | 'media-complete',
  {series, video}: PlayedEpisode,
  facts?: Parameters<typeof buildOfflineWatchEvent>[2],
) {
  const userId = selectorUser(getState())?.userId;
  if (userId)
    dispatch(enqueueOfflineWatchEvent(buildOfflineWatchEvent(type, {userId, series, episode: video}, facts)));
}

/** Whether or not there is a network, the services hear of these episodes through the queue. */
export const offlineJournal: PlaybackJournal = {
  onStart(episode) {
    const {series, video} = episode;
    const last = selectorCompletedEpisodes(getState(), series.videoId).at(-1);
    dispatch(
      updateOfflineHistory({
        seriesId: series.videoId,
        lastEpisodePosition: video.position,
        finished: last?.id === video.chapterId,
      }),
    );
    AnalyticsModule.getInstance().logEvent('episode_start', {
      ...describe(episode),
      is_live_action: getIsLiveActionAnalyticsParam(series),
    });
    queueEvent('media-play', episode);
  },
  onSecond: ({series, video}, position) => notePlace(getState(), toPlace(series.videoId, video, position)),
  onFinish(episode, {position}) {
    const {series, video} = episode;
    const {totalEpisodes = 0} = series;
    const isSeriesFinished = isSeriesLastEpisode(video.position, totalEpisodes);
    forgetLastPlace(series.videoId);
    queueEvent('media-complete', episode, {
      isSeriesFinished,
      durationSeconds: Math.max(0, Math.round(position)),
    });
    const end = {time: 0, finishedNow: true, isLast: isSeriesFinished, totalEpisodes};
    void dispatch(saveEpisodeProgress({series, episode: video, ...end}));
    if (!isSeriesFinished) return;
    AnalyticsModule.getInstance().logEvent('series_finished', {
      ...describe(episode),
      episode_id: video.chapterId,
      millisecond_id: '-1',
    });
    dispatch(setLastCompletedSeriesId(series.videoId));
  },
};
