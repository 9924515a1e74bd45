import {
  type EpisodeListEntry,
  type EpisodePlaceholder,
  type EpisodeRecord,
} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

export const EPISODE_FETCH_CHUNK = 12;
/** Episodes that are read ahead of the viewer. */
export const EPISODE_LOOKAHEAD = 3;

export const computeInitialEpisodeLimit = (resumeEpisode: number) =>
  Math.max(EPISODE_FETCH_CHUNK, resumeEpisode) + EPISODE_LOOKAHEAD;

export const needsMoreEpisodes = (loadedCount: number, total: number, activeIndex: number) =>
  loadedCount < total && activeIndex + EPISODE_LOOKAHEAD >= loadedCount;

export function countLeadingTrailers(list: readonly {position?: number}[]) {
  const first = list.findIndex(({position = 0}) => position > 0);
  return first < 0 ? list.length : first;
}

/**
 * How long the list will be. Trailers stand in it, but the series doesn't count them. While nobody knows how many
 * episodes there are, there is one more.
 */
export function getTotalEpisodes(
  series: SeriesRecord | null,
  useAlternative: boolean,
  loaded: readonly EpisodeRecord[],
) {
  const total = useAlternative ? series?.totalAlternativeEpisodes : series?.totalEpisodes;
  if (typeof total !== 'number') return loaded.length + 1;
  return Math.max(total + countLeadingTrailers(loaded), loaded.length);
}

export const buildPlaceholderEpisode = (index: number, trailerCount: number): EpisodePlaceholder => ({
  chapterId: `placeholder_${index}`,
  position: index - trailerCount + 1,
});

/** They follow the last regular episode and go on with its numbers. */
export function appendAdditionalEpisodes(
  episodes: readonly EpisodeRecord[],
  additional: readonly EpisodeRecord[],
): EpisodeRecord[] {
  const last = episodes.at(-1)?.position ?? 0;
  return [...episodes, ...additional.map((episode, index) => ({...episode, position: last + index + 1}))];
}

/** The whole series, `total` regular episodes long: what isn't read yet has a placeholder. */
export function fillEpisodeList(
  loaded: readonly EpisodeRecord[],
  additional: readonly EpisodeRecord[],
  total: number,
): EpisodeListEntry[] {
  if (loaded.length >= total) return appendAdditionalEpisodes(loaded, additional);
  const trailerCount = countLeadingTrailers(loaded);
  const missing = total + additional.length - loaded.length;
  return [
    ...loaded,
    ...Array.from({length: missing}, (_, index) =>
      buildPlaceholderEpisode(loaded.length + index, trailerCount),
    ),
  ];
}
