import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {mapOf, or, recordOf} from '#/core/documents/Shape';
import {
  type DownloadEpisode,
  type DownloadSeriesMeta,
  downloadSeriesMetaShape,
  type DownloadStatus,
  type OfflineHistoryEntry,
} from '#/core/records/DownloadEpisode';
import {type OfflineWatchEvent} from '#/core/records/OfflineWatchEvent';
import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {getSeriesByIdRequest} from '#/state/catalogue/seriesRequests';
import {isViewerGone} from '#/state/profile/accountActions';

type BySeriesId<Value> = Partial<Record<string, Value>>;

/** By episode id. */
export type DownloadEpisodesById = Partial<Record<string, DownloadEpisode>>;

type DownloadState = {
  /** A series is here while it has an episode. */
  series: BySeriesId<DownloadEpisodesById>;
  seriesMeta: BySeriesId<DownloadSeriesMeta>;
  seriesQuality: BySeriesId<string>;
  /** The last speed measured, in bytes per second. */
  seriesSpeed: BySeriesId<number>;
  pausedSeries: BySeriesId<boolean>;
  /** Every series that was ever complete on this device, deleted ones too. */
  fullyDownloadedHistory: string[];
  offlineHistory: BySeriesId<OfflineHistoryEntry>;
  /** The place in its series of the episode that plays offline. Downloads that end meanwhile don't change it. */
  offlineEpisode: number | null;
  /** Oldest first. */
  offlineWatchEvents: OfflineWatchEvent[];
  /** The player's download button needs no more attention. */
  isBtnAnimationShown: boolean;
  isDownloadOnboardingSeen: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    Download: DownloadState;
  }
}

const initialState: DownloadState = {
  series: {},
  seriesMeta: {},
  seriesQuality: {},
  seriesSpeed: {},
  pausedSeries: {},
  fullyDownloadedHistory: [],
  offlineHistory: {},
  offlineEpisode: null,
  offlineWatchEvents: [],
  isBtnAnimationShown: false,
  isDownloadOnboardingSeen: false,
};

export const downloadPersistence: SlicePersistence<DownloadState> = {
  documents: {seriesMeta: or(mapOf(recordOf(downloadSeriesMetaShape)), {})},
  fields: {
    series: 'kept',
    seriesMeta: 'kept',
    seriesQuality: 'kept',
    seriesSpeed: 'transient',
    pausedSeries: 'kept',
    fullyDownloadedHistory: 'kept',
    offlineHistory: 'kept',
    offlineEpisode: 'transient',
    offlineWatchEvents: 'kept',
    isBtnAnimationShown: 'kept',
    isDownloadOnboardingSeen: 'kept',
  },
};

type EpisodeKey = Pick<DownloadEpisode, 'seriesId' | 'id'>;

/** Changes nothing when the episode has no record. */
function updateEpisode(state: DownloadState, {seriesId, id}: EpisodeKey, changes: Partial<DownloadEpisode>) {
  const episode = state.series[seriesId]?.[id];
  if (episode) Object.assign(episode, changes);
}

/** Every episode that the series has is here. Trailers stand before the first one and aren't counted. */
export function isFullyDownloaded(
  {series, seriesMeta}: Pick<DownloadState, 'series' | 'seriesMeta'>,
  seriesId: string,
) {
  const held = Object.values(series[seriesId] ?? {});
  const totalEpisodes = seriesMeta[seriesId]?.totalEpisodes ?? 0;
  return (
    totalEpisodes > 0 &&
    held.filter(episode => episode && episode.position > 0).length >= totalEpisodes &&
    held.every(episode => episode?.status === 'completed')
  );
}

function recordFullyDownloadedSeries(state: DownloadState, seriesId: string) {
  if (isFullyDownloaded(state, seriesId) && !state.fullyDownloadedHistory.includes(seriesId))
    state.fullyDownloadedHistory.push(seriesId);
}

const set = fieldSetters<DownloadState>();

export const {
  name: downloadName,
  reducer: downloadReducer,
  actions: {
    addEpisodesToQueue,
    saveSeriesMeta,
    updateEpisodeStatus,
    updateEpisodeProgress,
    syncEpisodeFromSdk,
    updateEpisodeSubtitle,
    removeEpisodeDownload,
    updateSeriesSpeed,
    setSeriesPaused,
    setSeriesQuality,
    setIsBtnAnimationShown,
    setDownloadOnboardingSeen,
    updateOfflineHistory,
    setOfflineEpisode,
    enqueueOfflineWatchEvent,
    removeOfflineWatchEvents,
  },
} = createSlice({
  name: 'Download',
  initialState,
  reducers: {
    addEpisodesToQueue(state, {payload}: PayloadAction<DownloadEpisode[]>) {
      for (const episode of payload) (state.series[episode.seriesId] ??= {})[episode.id] = episode;
    },
    saveSeriesMeta(state, {payload}: PayloadAction<DownloadSeriesMeta & {seriesId: string}>) {
      const {seriesId, ...meta} = payload;
      state.seriesMeta[seriesId] = meta;
    },
    updateEpisodeStatus(state, {payload}: PayloadAction<EpisodeKey & {status: DownloadStatus}>) {
      updateEpisode(state, payload, {status: payload.status});
      recordFullyDownloadedSeries(state, payload.seriesId);
    },
    updateEpisodeProgress(
      state,
      {
        payload,
      }: PayloadAction<EpisodeKey & Pick<DownloadEpisode, 'progress' | 'downloadedBytes' | 'totalBytes'>>,
    ) {
      const {progress, downloadedBytes, totalBytes} = payload;
      updateEpisode(state, payload, {progress, downloadedBytes, totalBytes});
    },
    /** The video SDK owns the files: at start its view counts. */
    syncEpisodeFromSdk(
      state,
      {payload}: PayloadAction<EpisodeKey & Pick<DownloadEpisode, 'status' | 'progress' | 'downloadedBytes'>>,
    ) {
      const {status, progress, downloadedBytes} = payload;
      updateEpisode(state, payload, {status, progress, downloadedBytes});
      recordFullyDownloadedSeries(state, payload.seriesId);
    },
    updateEpisodeSubtitle(
      state,
      {payload}: PayloadAction<EpisodeKey & Pick<DownloadEpisode, 'subtitleLang' | 'subtitlePath'>>,
    ) {
      const {subtitleLang, subtitlePath} = payload;
      updateEpisode(state, payload, {subtitleLang, subtitlePath});
    },
    removeEpisodeDownload(state, {payload: {seriesId, id}}: PayloadAction<EpisodeKey>) {
      const episodes = state.series[seriesId];
      if (!episodes) return;
      delete episodes[id];
      if (Object.keys(episodes).length > 0) return;
      // Nothing of it may linger: a later download of the series would start paused.
      for (const table of [
        state.series,
        state.seriesMeta,
        state.seriesQuality,
        state.seriesSpeed,
        state.pausedSeries,
        state.offlineHistory,
      ])
        delete table[seriesId];
    },
    updateSeriesSpeed(state, {payload}: PayloadAction<{seriesId: string; speed: number}>) {
      state.seriesSpeed[payload.seriesId] = payload.speed;
    },
    setSeriesPaused(state, {payload}: PayloadAction<{seriesId: string; paused: boolean}>) {
      state.pausedSeries[payload.seriesId] = payload.paused;
    },
    setSeriesQuality(state, {payload}: PayloadAction<{seriesId: string; quality: string}>) {
      state.seriesQuality[payload.seriesId] = payload.quality;
    },
    setIsBtnAnimationShown(state, {payload}: PayloadAction<boolean>) {
      state.isBtnAnimationShown = payload;
    },
    setDownloadOnboardingSeen(state) {
      state.isDownloadOnboardingSeen = true;
    },
    updateOfflineHistory(state, {payload}: PayloadAction<OfflineHistoryEntry & {seriesId: string}>) {
      const {seriesId, ...entry} = payload;
      state.offlineHistory[seriesId] = entry;
    },
    setOfflineEpisode: set('offlineEpisode'),
    enqueueOfflineWatchEvent(state, {payload}: PayloadAction<OfflineWatchEvent>) {
      const isQueued = state.offlineWatchEvents.some(
        ({id, userId}) => id === payload.id && userId === payload.userId,
      );
      if (!isQueued) state.offlineWatchEvents.push(payload);
    },
    removeOfflineWatchEvents(state, {payload}: PayloadAction<string[]>) {
      state.offlineWatchEvents = state.offlineWatchEvents.filter(({id}) => !payload.includes(id));
    },
  },
  extraReducers: builder =>
    builder
      .addCase(getSeriesByIdRequest.fulfilled, (state, {payload: series, meta}) => {
        const held = state.seriesMeta[meta.arg.seriesId];
        if (held && series) held.ageRestricted = Boolean(series.ageRestricted);
      })
      // Downloads belong to the device; what was watched belongs to the account that was left.
      .addMatcher(isViewerGone, state => {
        state.offlineHistory = {};
        state.offlineWatchEvents = [];
      }),
});
