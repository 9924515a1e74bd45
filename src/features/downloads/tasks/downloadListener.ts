/*
 * Turns what the downloader reports about a task into changes of the episode's record. Each
 * callback first finds that record by the task's video id and stops if there is none, so late
 * reports can't bring a deleted episode back. Completion and failure are handled in
 * onDownloadComplete alone, which also sends the events.
 */
import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {dispatch, getState} from '#/core/store/appStore';
import {type DownloadListener, type DownloadTask} from '#/platform/downloads/Downloader';
import {
  selectorDownloadEpisodesBySeriesId,
  selectorDownloadSeries,
} from '#/state/downloads/downloadSelectors';
import {
  syncEpisodeFromSdk,
  updateEpisodeProgress,
  updateEpisodeStatus,
} from '#/state/downloads/downloadSlice';
import {toDownloadStatus} from '#/state/downloads/downloadStatuses';

import {describeDownload} from './describeDownload';
import {measureDownloadSpeed} from './downloadSpeed';
import {showDownloadError} from './showDownloadError';
import {completeSubtitles} from './subtitleFiles';

/** Nothing for an episode that was deleted meanwhile. */
function findEpisode(task: DownloadTask) {
  const id = task.getVideoId();
  const found = Object.entries(selectorDownloadSeries(getState())).find(([, episodes]) => episodes?.[id]);
  return found && {seriesId: found[0], id};
}

/**
 * Reads the store at the time of the call. A single failed or queued episode makes it false, and a
 * series without records would count as complete.
 */
const isComplete = (seriesId: string) =>
  Object.values(selectorDownloadEpisodesBySeriesId(getState(), seriesId)).every(
    episode => episode?.status === 'completed',
  );

/** Keeps the store's records with what really happens to their files. */
export const downloadListener: DownloadListener = {
  onDownloadProgress(task, received, expected) {
    const episode = findEpisode(task);
    if (!episode) return;
    // A total of 0 or less would make the division meaningless, so progress stays 0; 5 of 10 bytes
    // give 0.5.
    const progress = expected > 0 ? received / expected : 0;
    dispatch(updateEpisodeProgress({...episode, progress, downloadedBytes: received, totalBytes: expected}));
    measureDownloadSpeed(episode.seriesId);
  },
  onDownloadStateChanged(task, state) {
    const episode = findEpisode(task);
    // Of an end more is told below.
    if (!episode || state === 'completed' || state === 'failed') return;
    dispatch(updateEpisodeStatus({...episode, status: toDownloadStatus(state)}));
  },
  onDownloadComplete(task, error) {
    const episode = findEpisode(task);
    if (!episode) return;
    const {seriesId} = episode;
    if (error) {
      dispatch(updateEpisodeStatus({...episode, status: 'failed'}));
      showDownloadError(error);
      const facts = {...describeDownload(getState(), seriesId), error: String(error.code)};
      AnalyticsModule.getInstance().logEvent('download_error', facts);
      return;
    }
    const downloadedBytes = task.countOfBytesReceived;
    // Has to come before isComplete, which would otherwise still find this episode unfinished and
    // miss the end of the series.
    dispatch(syncEpisodeFromSdk({...episode, status: 'completed', progress: 1, downloadedBytes}));
    void completeSubtitles(episode);
    if (isComplete(seriesId))
      AnalyticsModule.getInstance().logEvent('download_finish', describeDownload(getState(), seriesId));
  },
};
