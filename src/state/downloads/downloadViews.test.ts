import {type DownloadEpisode, type DownloadStatus} from '#/core/records/DownloadEpisode';
import {type RootState} from '#/core/store/RootState';

import {
  selectorCompletedSeriesIds,
  selectorDownloadingSeriesIds,
  selectorEverFullyDownloadedSeriesIds,
  selectorIsSeriesRetryState,
  selectorNonSelectableIds,
  selectorSeriesDownloadStats,
} from './downloadViews';

/** Each episode by its status; running ones are half done. */
function stateOf(series: Record<string, DownloadStatus[]>, totalEpisodes = 0) {
  const toEpisode = (status: DownloadStatus, index: number) =>
    ({
      id: `${index}`,
      position: index + 1,
      status,
      progress: status === 'downloading' ? 0.5 : 0,
      downloadedBytes: 1,
      totalBytes: 2,
    }) as DownloadEpisode;
  const entries = Object.entries(series).map(([id, statuses]) => [id, {...statuses.map(toEpisode)}]);
  return {
    Download: {
      series: Object.fromEntries(entries),
      seriesMeta: {full: {totalEpisodes}},
      fullyDownloadedHistory: ['deleted'],
    },
  } as unknown as RootState;
}

test.each<[DownloadStatus[], object, boolean]>([
  [['completed', 'paused', 'failed'], {completedCount: 1, failedCount: 1, overallProgress: 1 / 3}, true],
  [
    ['downloading', 'queued'],
    {overallProgress: 0.25, currentEpisodeProgress: 0.5, hasActiveEpisode: true},
    false,
  ],
  [['queued', 'queued'], {overallProgress: 0, hasActiveEpisode: false, hasFirstQueued: true}, false],
  [['failed', 'queued'], {failedCount: 1}, false],
])('a series of %j', (statuses, stats, isRetryState) => {
  const state = stateOf({s: statuses});
  expect(selectorSeriesDownloadStats(state, 's')).toMatchObject(stats);
  expect(selectorIsSeriesRetryState(state, 's')).toBe(isRetryState);
  expect(selectorNonSelectableIds(state, 's').size).toBe(
    statuses.filter(status => status !== 'failed').length,
  );
});

test('every series is either under way or complete, and some are whole', () => {
  const state = stateOf(
    {full: ['completed', 'completed'], part: ['completed'], open: ['completed', 'failed']},
    2,
  );
  expect(selectorCompletedSeriesIds(state)).toEqual(['full', 'part']);
  expect(selectorDownloadingSeriesIds(state)).toEqual(['open']);
  expect(selectorEverFullyDownloadedSeriesIds(state)).toEqual(['deleted', 'full']);
});
