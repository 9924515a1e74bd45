import {useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore} from 'react';

import {type EpisodeListEntry, type EpisodeRecord, isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useBytePreload} from '#/features/playback/source/useBytePreload';
import {useIsByteCdnAvoided} from '#/features/playback/source/useIsByteCdnAvoided';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {setCurrentEpisode} from '#/state/catalogue/seriesSlice';
import {selectorActiveIndex} from '#/state/playback/playerSelectors';

import {EpisodeList, type EpisodeListStatus} from './EpisodeList';
import {reportSeriesOpen} from './reportSeriesOpen';
import {useEpisodesInFormat} from './useEpisodesInFormat';
import {usePlayerVisit} from './usePlayerVisit';

/** Beyond the next episode, whose player loads it itself. */
const PRELOADED_EPISODES = 3;

export type SeriesEpisodes = {
  /** "failed": the first read brought nothing; `retry` starts it again. */
  status: EpisodeListStatus;
  /** As far as it is known: the card's fields until the record is there. */
  series: SeriesRecord;
  /** Empty until the list is ready. */
  episodes: readonly EpisodeListEntry[];
  retry: () => void;
};

/**
 * The episodes of the opened series. Once they are ready, the store's active index stands on the episode to go
 * on with; the rest is read as the viewer comes near it. A screen that changes to another series is mounted anew.
 */
export function useSeriesEpisodes(route: PlayerRouteParams): SeriesEpisodes {
  const {videoId} = route.series;
  const [list] = useState(() => new EpisodeList(route));
  const status = useSyncExternalStore(list.subscribe, list.getStatus, list.getStatus);
  const entries = useSyncExternalStore(list.subscribe, list.getEntries, list.getEntries);
  const record = useAppSelector(state => selectorSeriesById(state, videoId));
  const episodes = useEpisodesInFormat(videoId, entries);
  const series = record ?? {id: videoId, name: '', coverUrl: '', status: 'prod', ...route.series};

  usePlayerVisit();
  useEffect(() => list.start(), [list]);
  useOpeningReport(status === 'ready', series, route);
  useCurrentEpisode(episodes);
  usePreload(episodes, videoId);
  return {status, series, episodes, retry: list.retry};
}

function useOpeningReport(isReady: boolean, series: SeriesRecord, route: PlayerRouteParams) {
  const isReported = useRef(false);
  // Before the episode tells that it starts.
  useLayoutEffect(() => {
    if (!isReady || !series.name || isReported.current) return;
    isReported.current = true;
    reportSeriesOpen(series, route);
  }, [isReady, series, route]);
}

function useCurrentEpisode(episodes: readonly EpisodeListEntry[]) {
  const dispatch = useAppDispatch();
  const episode = episodes[useAppSelector(selectorActiveIndex)];
  useEffect(() => {
    if (episode && !isEpisodePlaceholder(episode)) dispatch(setCurrentEpisode(episode));
  }, [dispatch, episode]);
}

function usePreload(episodes: readonly EpisodeListEntry[], seriesId: string) {
  const first = useAppSelector(selectorActiveIndex) + 2;
  const avoidByteCdn = useIsByteCdnAvoided(seriesId);
  const data = episodes
    .slice(first, first + PRELOADED_EPISODES)
    .filter((entry): entry is EpisodeRecord => !isEpisodePlaceholder(entry));
  useBytePreload({data, avoidByteCdn});
}
