import i18next from 'i18next';

/** Shown for a series that has no likes of its own yet. */
const MISSING_COUNT = 149_000;
/** From where a suffix serves: also for the counts that its one decimal would round up to it. */
const SUFFIXES = [
  {from: 999_950_000, unit: 1_000_000_000, letter: 'B'},
  {from: 999_950, unit: 1_000_000, letter: 'M'},
  {from: 1_000, unit: 1_000, letter: 'K'},
];

/** A count with at most one decimal and its suffix: 1500 is 1.5K, in German 1,5K. */
export function formatNumber(count?: number | string | null) {
  const value = Number(count || MISSING_COUNT);
  const suffix = SUFFIXES.find(({from}) => value >= from);
  if (!suffix) return value.toLocaleString(i18next.language, {maximumFractionDigits: 3});
  const options = {maximumFractionDigits: 1, useGrouping: false};
  return (value / suffix.unit).toLocaleString(i18next.language, options) + suffix.letter;
}
