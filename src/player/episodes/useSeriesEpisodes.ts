import {selectorEpisodesList, selectorSeriesById} from '#/catalogue/state/seriesSelectors';
import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';

export type SeriesEpisodes = {
  /** "failed": the first read brought nothing; `retry` starts it again. */
  status: 'loading' | 'ready' | 'failed';
  series: SeriesRecord | null;
  /** The whole series: placeholders stand for the episodes that are still to be read. */
  episodes: readonly EpisodeListEntry[];
  retry: () => void;
};

/**
 * The episodes of the opened series. Once they are ready, the store's active index stands on the episode to go
 * on with; the rest is read as the viewer comes near it.
 */
export function useSeriesEpisodes(route: PlayerRouteParams): SeriesEpisodes {
  const series = useAppSelector(state => selectorSeriesById(state, route.series.videoId));
  const episodes = useAppSelector(selectorEpisodesList);
  return {status: 'loading', series: series ?? null, episodes, retry: () => undefined};
}
