import {type RootState} from '#/core/store/RootState';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';
import {selectorIsSeriesPaused} from '#/state/downloads/downloadSelectors';
import {selectorIsSeriesRetryState, selectorSeriesDownloadStats} from '#/state/downloads/downloadViews';

const MEGABYTE = 2 ** 20;
/** Of a usual episode, until one of the series has told its size. */
const EPISODE_BYTES: Partial<Record<string, number>> = {
  '1080p': 14.4 * MEGABYTE,
  '720p': 12.8 * MEGABYTE,
  '540p': 9.6 * MEGABYTE,
};

type Stats = ReturnType<typeof selectorSeriesDownloadStats>;

/** What the whole download will take, as far as can be told. */
export function estimateBytes(
  {completedCount, totalDownloading, totalDownloadedBytes, firstCompletedTotalBytes}: Stats,
  quality: string,
) {
  const each = firstCompletedTotalBytes || EPISODE_BYTES[quality] || 0;
  return Math.max(totalDownloadedBytes, each * Math.max(totalDownloading, completedCount));
}

/** What a press on the row's button does. */
export function selectDownloadAction(state: RootState, seriesId: string) {
  if (selectorIsSeriesRetryState(state, seriesId)) return 'retry';
  return selectorIsSeriesPaused(state, seriesId) ? 'resume' : 'pause';
}

/** Why nothing moves, where that is so. */
export function selectStandstill(state: RootState, seriesId: string) {
  const action = selectDownloadAction(state, seriesId);
  if (action === 'retry') return 'downloadFailedLine';
  // What failed in a paused series loads again by itself.
  if (action === 'resume' && !selectorSeriesDownloadStats(state, seriesId).hasActiveEpisode)
    return 'downloadPausedLine';
  return selectorNetworkAvailable(state) ? undefined : 'downloadOfflineLine';
}
