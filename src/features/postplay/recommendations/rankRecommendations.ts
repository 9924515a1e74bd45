import {shuffleArray} from '#/core/lists/shuffleArray';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';

/** What shares the most of the wished tags comes first. Wishes that nothing meets leave the order to chance. */
export function rankRecommendations(
  series: readonly RecommendedSeries[],
  wishedTags: readonly string[] | null,
): readonly RecommendedSeries[] {
  if (!wishedTags) return series;
  const scores = new Map(
    series.map(one => [one, one.tags?.filter(tag => wishedTags.includes(tag)).length ?? 0]),
  );
  const getScore = (one: RecommendedSeries) => scores.get(one) ?? 0;
  if (!series.some(getScore)) return shuffleArray(series);
  return [...series].sort((one, other) => getScore(other) - getScore(one));
}
