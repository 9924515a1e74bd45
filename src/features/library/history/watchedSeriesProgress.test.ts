import {type SeriesRecord} from '#/core/records/SeriesRecord';

import {
  convertWatchedSeriesProgressToString,
  getOverallWatchProgress,
  getTopFiveWatchedSeries,
} from './watchedSeriesProgress';

type Watched = [name: string, episode: number, total: number, finished?: boolean];

function summarize(...watched: Watched[]) {
  const ids = watched.map(([name]) => name);
  const entries = Object.fromEntries(
    watched.map(([name, currentEpisode, , finished]) => [name, {currentEpisode, finished}]),
  );
  const series = Object.fromEntries(
    watched.map(([name, , totalEpisodes]) => [name, {name, totalEpisodes} as SeriesRecord]),
  );
  const history = [ids, entries, series] as const;
  return convertWatchedSeriesProgressToString(
    getTopFiveWatchedSeries(...history),
    getOverallWatchProgress(...history),
  );
}

test.each<[string, Watched[], string]>([
  [
    'the furthest series lead',
    [
      ['Beta', 10, 40],
      ['Alpha', 20, 20, true],
    ],
    'Overall watch history progress: 50%; Alpha: 100% (20/20); Beta: 25% (10/40)',
  ],
  [
    'equals stay in the order of watching, unopened and unknown ones are left out',
    [
      ['B', 5, 10],
      ['First episode', 1, 10],
      ['No total', 5, 0],
      ['A', 5, 10],
    ],
    'Overall watch history progress: 50%; B: 50% (5/10); A: 50% (5/10)',
  ],
  [
    'a finished series counts as whole, none as more than that',
    [
      ['A', 3, 10, true],
      ['B', 12, 10],
    ],
    'Overall watch history progress: 75%; A: 100% (3/10); B: 100% (12/10)',
  ],
  ['a beginning is not told as 0 percent', [['Long', 2, 1000]], 'Long: 0% (2/1000)'],
  ['nothing', [['A', 1, 10]], ''],
  [
    'no more than five',
    Array.from({length: 7}, (_, index): Watched => [`S${index}`, 9 - index, 10]),
    'Overall watch history progress: 60%; S0: 90% (9/10); S1: 80% (8/10); S2: 70% (7/10); S3: 60% (6/10); S4: 50% (5/10)',
  ],
])('%s', (_, watched, text) => expect(summarize(...watched)).toBe(text));
