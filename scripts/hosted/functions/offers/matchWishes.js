// @ts-check
import {countCommon, listOf} from './catalogue.js';

/** @import {Entry} from './catalogue.js' */

/**
 * What has to agree with the finished series, by what the viewer loved most about it.
 *
 * @type {Record<string, (series: Entry, finished: Entry) => boolean>}
 */
const FITS = {
  cast: (series, finished) => countCommon(series.cast, finished.cast) > 0,
  hero: (series, finished) => listOf(series.cast).includes(listOf(finished.cast)[0]),
  setting: (series, finished) => countCommon(series.tags, finished.tags) > 1,
  heat_level: (series, finished) => series.ageRestricted === finished.ageRestricted,
  trope: (series, finished) => listOf(series.tags).includes(listOf(finished.tags)[0]),
};

/**
 * Puts first what fits the viewer's answer, and marks the rest as added beside it.
 *
 * @param {readonly Entry[]} series
 * @param {Entry | undefined} finished
 * @param {unknown} postPlay
 * @returns {readonly Entry[]}
 */
export function matchWishes(series, finished, postPlay) {
  const {attribute = ''} = /** @type {{attribute?: string}} */ (postPlay ?? {});
  const fits = Object.hasOwn(FITS, attribute) ? FITS[attribute] : undefined;
  if (!fits || !finished) return series;
  const matched = series.filter(one => fits(one, finished));
  const others = series.filter(one => !matched.includes(one));
  return [
    ...matched.map(one => ({...one, postPlayMatch: 'matched'})),
    ...others.map(one => ({...one, postPlayMatch: 'fallback', isPostPlaySupplement: matched.length > 0})),
  ];
}
