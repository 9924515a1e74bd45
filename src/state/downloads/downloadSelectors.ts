import {type RootState} from '#/core/store/RootState';

import {type DownloadEpisodesById} from './downloadSlice';

const NO_EPISODES: DownloadEpisodesById = {};

export const selectorDownloadSeries = (state: RootState) => state.Download.series;
export const selectorDownloadEpisodesBySeriesId = (state: RootState, seriesId: string) =>
  state.Download.series[seriesId] ?? NO_EPISODES;
export const selectorDownloadSeriesMeta = (state: RootState) => state.Download.seriesMeta;
export const selectorDownloadSeriesMetaById = (state: RootState, seriesId: string) =>
  state.Download.seriesMeta[seriesId];
/** The player's quality, unless the viewer chose another one for this series. */
export const selectorSeriesQuality = (state: RootState, seriesId: string) =>
  state.Download.seriesQuality[seriesId] ?? state.Player.playbackQuality;
export const selectorIsSeriesPaused = (state: RootState, seriesId: string) =>
  state.Download.pausedSeries[seriesId] === true;
export const selectorSeriesSpeed = (state: RootState, seriesId: string) =>
  state.Download.seriesSpeed[seriesId] ?? 0;
export const selectorFullyDownloadedHistory = (state: RootState) => state.Download.fullyDownloadedHistory;
export const selectorOfflineHistoryBySeriesId = (state: RootState, seriesId: string) =>
  state.Download.offlineHistory[seriesId];
export const selectorOfflineEpisode = (state: RootState) => state.Download.offlineEpisode ?? -Infinity;
export const selectorOfflineWatchEvents = (state: RootState) => state.Download.offlineWatchEvents;
export const selectorIsBtnAnimationShown = (state: RootState) => state.Download.isBtnAnimationShown;
export const selectorIsDownloadOnboardingSeen = (state: RootState) => state.Download.isDownloadOnboardingSeen;
