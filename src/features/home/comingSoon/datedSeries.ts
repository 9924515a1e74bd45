import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {byLikes} from '#/features/catalogue/series/byLikes';
import {compareTexts} from '#/features/catalogue/series/compareTexts';

/** Pre-premieres first, the latest date leading; then the rest by likes. */
export function orderGoldExclusives(series: readonly SeriesRecord[]) {
  const prePremieres = series.filter(({isPrePremiere}) => isPrePremiere);
  const others = series.filter(({isPrePremiere}) => !isPrePremiere);
  return [
    ...prePremieres.sort(
      (one, other) => compareTexts(other.releaseDate, one.releaseDate) || byLikes(one, other),
    ),
    ...others.sort(byLikes),
  ];
}

/** By date; on one date what is released already comes first, then what is liked more. */
export const orderComingSoon = (series: readonly SeriesRecord[]) =>
  [...series].sort(
    (one, other) =>
      compareTexts(one.releaseDate, other.releaseDate) ||
      Number(other.status === 'prod') - Number(one.status === 'prod') ||
      byLikes(one, other),
  );

/** What came out before today, and what comes out today, later or on a date yet to be told. */
export function splitComingSoon(series: readonly SeriesRecord[], today: string) {
  const isOut = ({releaseDate}: SeriesRecord) => Boolean(releaseDate) && releaseDate! < today;
  return {released: series.filter(isOut), comingSoon: series.filter(one => !isOut(one))};
}
