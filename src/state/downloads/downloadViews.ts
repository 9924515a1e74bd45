import {createSelector} from '@reduxjs/toolkit';

import {type DownloadEpisode, type DownloadStatus} from '#/core/records/DownloadEpisode';
import {type RootState} from '#/core/store/RootState';

import {
  selectorDownloadEpisodesBySeriesId,
  selectorDownloadSeries,
  selectorDownloadSeriesMeta,
  selectorFullyDownloadedHistory,
} from './downloadSelectors';
import {type DownloadEpisodesById, isFullyDownloaded} from './downloadSlice';
import {downloadStatuses} from './downloadStatuses';

const toList = (episodes: DownloadEpisodesById) => Object.values(episodes) as DownloadEpisode[];

const hasStatus =
  (...statuses: DownloadStatus[]) =>
  ({status}: DownloadEpisode) =>
    statuses.includes(status);

const isCompleted = hasStatus('completed');
const isOnItsWay = ({status}: DownloadEpisode) => downloadStatuses[status].isOnItsWay;

const selectEpisodesBySeries = createSelector(selectorDownloadSeries, series =>
  Object.entries(series).map(([seriesId, episodes]) => ({seriesId, episodes: toList(episodes ?? {})})),
);

const sumBytes = (episodes: readonly DownloadEpisode[]) =>
  episodes.reduce((total, {downloadedBytes}) => total + downloadedBytes, 0);

export const selectorHasAnyDownloads = (state: RootState) => Object.keys(state.Download.series).length > 0;

export const selectorHasActiveDownloads = createSelector(selectEpisodesBySeries, series =>
  series.some(({episodes}) => episodes.some(hasStatus('queued', 'downloading', 'paused'))),
);

/** Series with something still to come or to repeat. */
export const selectorDownloadingSeriesIds = createSelector(selectEpisodesBySeries, series =>
  series.filter(({episodes}) => !episodes.every(isCompleted)).map(({seriesId}) => seriesId),
);

/** Series whose chosen episodes are all there, however many the series has. */
export const selectorCompletedSeriesIds = createSelector(selectEpisodesBySeries, series =>
  series.filter(({episodes}) => episodes.every(isCompleted)).map(({seriesId}) => seriesId),
);

const selectorFullyDownloadedSeriesIds = createSelector(
  selectorDownloadSeries,
  selectorDownloadSeriesMeta,
  (series, seriesMeta) => Object.keys(series).filter(id => isFullyDownloaded({series, seriesMeta}, id)),
);

export const selectorEverFullyDownloadedSeriesIds = createSelector(
  selectorFullyDownloadedHistory,
  selectorFullyDownloadedSeriesIds,
  (history, now) => [...new Set([...history, ...now])],
);

export const selectorTotalCachedBytes = createSelector(selectEpisodesBySeries, series =>
  series.reduce((total, {episodes}) => total + sumBytes(episodes.filter(isCompleted)), 0),
);

const selectEpisodes = createSelector(selectorDownloadEpisodesBySeriesId, toList);

/** What plays without a network, in the order of the series. */
export const selectorCompletedEpisodes = createSelector(selectEpisodes, episodes =>
  episodes.filter(isCompleted).sort((one, other) => one.position - other.position),
);

/** Episodes that can't be chosen for a download again. */
export const selectorNonSelectableIds = createSelector(
  selectEpisodes,
  episodes =>
    new Set(episodes.filter(({status}) => downloadStatuses[status].choice === 'held').map(({id}) => id)),
);

export const selectorCompletedCountBySeriesId = (state: RootState, seriesId: string) =>
  selectEpisodes(state, seriesId).filter(isCompleted).length;

export const selectorCachedBytesBySeriesId = (state: RootState, seriesId: string) =>
  sumBytes(selectEpisodes(state, seriesId).filter(isCompleted));

/** Something failed and nothing else is on its way. */
export function selectorIsSeriesRetryState(state: RootState, seriesId: string) {
  const episodes = selectEpisodes(state, seriesId);
  return episodes.some(hasStatus('failed')) && !episodes.some(isOnItsWay);
}

/** What the series' row in the library shows. */
export const selectorSeriesDownloadStats = createSelector(selectEpisodes, unordered => {
  const episodes = [...unordered].sort((one, other) => one.position - other.position);
  const completed = episodes.filter(isCompleted);
  const downloading = episodes.find(hasStatus('downloading'));
  const queued = episodes.find(hasStatus('queued'));
  const currentEpisodeProgress = (downloading ?? queued)?.progress ?? 0;
  return {
    completedCount: completed.length,
    failedCount: episodes.filter(hasStatus('failed')).length,
    totalDownloadedBytes: sumBytes(episodes),
    firstCompletedTotalBytes: completed.find(({totalBytes}) => totalBytes > 0)?.totalBytes ?? 0,
    hasActiveEpisode: downloading !== undefined,
    hasFirstQueued: queued !== undefined,
    totalDownloading: episodes.length,
    overallProgress: episodes.length > 0 ? (completed.length + currentEpisodeProgress) / episodes.length : 0,
    currentEpisodeProgress,
  };
});
