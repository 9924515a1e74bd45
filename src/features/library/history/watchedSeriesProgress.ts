import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type WatchHistoryEntry} from '#/core/records/WatchHistoryEntry';

type WatchedSeriesProgress = {
  name: string;
  /** In percent, whole. */
  progress: number;
  currentEpisode: number;
  totalEpisodes: number;
};

type Entries = Readonly<Record<string, WatchHistoryEntry | undefined>>;
type SeriesById = Readonly<Record<string, SeriesRecord | undefined>>;

const LONGEST_LIST = 5;

const toPercent = (part: number, whole: number) => Math.min(100, Math.round((part / whole) * 100));

/** Series that the viewer went on with after their first episode. */
function getWatched(ids: readonly string[], entries: Entries, seriesById: SeriesById) {
  return ids.flatMap((id): WatchedSeriesProgress[] => {
    const {currentEpisode = 0, finished} = entries[id] ?? {};
    const {name = '', totalEpisodes} = seriesById[id] ?? {};
    if (!totalEpisodes || currentEpisode < 2) return [];
    const progress = finished ? 100 : toPercent(currentEpisode, totalEpisodes);
    return [{name, progress, currentEpisode, totalEpisodes}];
  });
}

/** The furthest first; among equals the one watched last. */
export const getTopFiveWatchedSeries = (...history: Parameters<typeof getWatched>) =>
  getWatched(...history)
    .sort((one, other) => other.progress - one.progress)
    .slice(0, LONGEST_LIST);

/** Of all episodes of the watched series, in percent. */
export function getOverallWatchProgress(...history: Parameters<typeof getWatched>) {
  const watched = getWatched(...history);
  const sum = (field: 'currentEpisode' | 'totalEpisodes') =>
    watched.reduce((total, series) => total + series[field], 0);
  return watched.length ? toPercent(sum('currentEpisode'), sum('totalEpisodes')) : null;
}

/** For the support's agents, who read English. */
export const convertWatchedSeriesProgressToString = (
  lines: readonly WatchedSeriesProgress[],
  overall: number | null,
) =>
  [
    ...(overall ? [`Overall watch history progress: ${overall}%`] : []),
    ...lines.map(
      ({name, progress, currentEpisode, totalEpisodes}) =>
        `${name}: ${progress}% (${currentEpisode}/${totalEpisodes})`,
    ),
  ].join('; ');
