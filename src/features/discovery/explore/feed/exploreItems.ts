import {createSelector} from '@reduxjs/toolkit';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type ExploreEpisode, type ExploreFeedItem, type ExploreSeries} from '#/core/records/ExploreFeedItem';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {localizeSeries} from '#/state/catalogue/localizeSeries';
import {selectorExploreItems} from '#/state/discovery/exploreSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {removeTagsFromText} from '#/ui/format/removeTagsFromText';

/** One page of the feed. */
export type ExploreFeedEntry = {key: string; series: SeriesRecord; episode: EpisodeRecord};

/** The feed's server leaves out what is empty. */
const mapExploreEpisodeToPlayerEpisode = (episode: ExploreEpisode): EpisodeRecord => ({
  ...episode,
  id: episode.id || episode.chapterId || '',
  chapterId: episode.chapterId || episode.id || '',
  status: episode.status || 'prod',
});

const getSeriesDescription = ({description, localization}: ExploreSeries, language: string) =>
  removeTagsFromText(
    localization?.[language]?.description || localization?.en?.description || description || '',
  );

const mapExploreSeriesToRecord = (
  {firstEpisode: _, ...series}: ExploreSeries,
  language: string,
): SeriesRecord => ({
  ...localizeSeries(series, language),
  id: series.id || series.videoId,
  status: series.status || 'prod',
  description: getSeriesDescription(series, language),
});

/** The same clip may come several times: its key tells how often it came before. */
export function toExploreEntries(items: readonly ExploreFeedItem[], language: string): ExploreFeedEntry[] {
  const counts = new Map<string, number>();
  return items.map(item => {
    const series = mapExploreSeriesToRecord(item.series, language);
    const episode = mapExploreEpisodeToPlayerEpisode(item.series.firstEpisode!);
    const base = `${series.videoId}_${episode.chapterId || episode.position}`;
    const repeats = counts.get(base) ?? 0;
    counts.set(base, repeats + 1);
    return {
      key: repeats ? `${base}_${repeats}` : base,
      series,
      // Where a clip has no still of its own, the cover stands for it.
      episode: {...episode, posterUrl: episode.posterUrl || series.coverUrl},
    };
  });
}

export const selectExploreEntries = createSelector(selectorExploreItems, selectorLanguage, toExploreEntries);

export const selectFirstExploreEpisode = createSelector(selectExploreEntries, ([first]) =>
  first ? [first.episode] : [],
);
