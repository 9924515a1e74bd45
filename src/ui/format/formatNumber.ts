/** Shown for a series that has no likes of its own yet. */
const MISSING_COUNT = 149_000;
/** From where a suffix serves: also for the counts that its one decimal would round up to it. */
const SUFFIXES = [
  {from: 999_950_000, unit: 1_000_000_000, letter: 'B'},
  {from: 999_950, unit: 1_000_000, letter: 'M'},
  {from: 1_000, unit: 1_000, letter: 'K'},
];

/** A count with at most one decimal and its suffix: 1500 is 1.5K. */
export function formatNumber(count?: number | string | null) {
  const value = Number(count || MISSING_COUNT);
  const suffix = SUFFIXES.find(({from}) => value >= from);
  if (!suffix) return value.toLocaleString('en', {maximumFractionDigits: 3});
  const short = (value / suffix.unit).toLocaleString('en', {maximumFractionDigits: 1, useGrouping: false});
  return short + suffix.letter;
}
