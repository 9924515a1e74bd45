import {getToday, ONE_DAY_IN_MS} from '#/core/constants/time';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {clock} from '#/platform/clock/clock';

import {byLikes} from '../series/byLikes';
import {compareTexts} from '../series/compareTexts';

const PREMIERE_WINDOW_BEFORE_MS = 2 * ONE_DAY_IN_MS;
const PREMIERE_WINDOW_AFTER_MS = ONE_DAY_IN_MS;

type PremiereSelection = {series: SeriesRecord; releaseDate: Date; isReleased: boolean};

type List = readonly SeriesRecord[] | undefined;

/** NaN while no date is announced. */
const releaseTime = ({releaseDate}: SeriesRecord) => Date.parse(releaseDate ?? '');

const latestDayFirst = (one: SeriesRecord, other: SeriesRecord) =>
  compareTexts(getToday(other.releaseDate), getToday(one.releaseDate)) || byLikes(one, other);
const soonestFirst = (one: SeriesRecord, other: SeriesRecord) =>
  releaseTime(one) - releaseTime(other) || byLikes(one, other);

/** The series to feature around its release. One that is out comes before any that is awaited. */
export function selectPremiereSeries(
  upcoming: List = [],
  released: List = [],
  now = clock.now(),
): PremiereSelection | null {
  const candidates = [...released, ...upcoming].filter(series => {
    const untilRelease = releaseTime(series) - now;
    return untilRelease <= PREMIERE_WINDOW_BEFORE_MS && untilRelease >= -PREMIERE_WINDOW_AFTER_MS;
  });
  const out = candidates.filter(series => releaseTime(series) <= now);
  const series = out.length ? out.sort(latestDayFirst)[0] : candidates.sort(soonestFirst)[0];
  return series ? {series, releaseDate: new Date(releaseTime(series)), isReleased: out.length > 0} : null;
}

type HomeLists = {earlyAccessComingSoon?: List; prodReleased?: List; rawComingSoon?: List};

export function selectPremiereSeriesByReleaseTime(
  {earlyAccessComingSoon = [], prodReleased = [], rawComingSoon = []}: HomeLists,
  now = clock.now(),
) {
  const released = [...prodReleased, ...rawComingSoon].filter(
    series => series.status === 'prod' && releaseTime(series) <= now,
  );
  const upcoming = earlyAccessComingSoon.filter(series => releaseTime(series) > now);
  return selectPremiereSeries(upcoming, released, now);
}
