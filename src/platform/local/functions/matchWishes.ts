import type {Fields} from '../../documents/DocumentDatabase';
import {countCommon, listOf, type Series} from './catalogue';

/** What has to agree with the finished series, by what the viewer loved most about it. */
const FITS: Record<string, (series: Fields, finished: Fields) => boolean> = {
  cast: (series, finished) => countCommon(series.cast, finished.cast) > 0,
  hero: (series, finished) => listOf(series.cast).includes(listOf(finished.cast)[0]),
  setting: (series, finished) => countCommon(series.tags, finished.tags) > 1,
  heat_level: (series, finished) => series.ageRestricted === finished.ageRestricted,
  trope: (series, finished) => listOf(series.tags).includes(listOf(finished.tags)[0]),
};

/** Puts first what fits the viewer's answer, and marks the rest as added beside it. */
export function matchWishes(series: Series[], finished: Fields | null, postPlay: unknown): Series[] {
  const {attribute} = (postPlay ?? {}) as {attribute?: string};
  const fits = attribute === undefined ? undefined : FITS[attribute];
  if (!fits || !finished) return series;
  const matched = series.filter(one => fits(one, finished));
  const others = series.filter(one => !matched.includes(one));
  return [
    ...matched.map(one => ({...one, postPlayMatch: 'matched'})),
    ...others.map(one => ({...one, postPlayMatch: 'fallback', isPostPlaySupplement: matched.length > 0})),
  ];
}
