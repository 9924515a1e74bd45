export const HOUR = 60 * 60 * 1000;
export const DAY = 24 * HOUR;

export const isoTime = (time: number) => new Date(time).toISOString();
const isoDay = (time: number) => isoTime(time).slice(0, 10);

/** The release date of a series row: a calendar date, a time for rows given in hours, or "stayTuned". */
export function releaseDate(released: number | string, now: number) {
  if (typeof released === 'number') return isoDay(now + released * DAY);
  return released.endsWith('h') ? isoTime(Math.round(now + parseFloat(released) * HOUR)) : released;
}
