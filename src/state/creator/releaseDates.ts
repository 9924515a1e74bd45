import {getDateFormat} from '#/core/languages/getDateFormat';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

import {getReleaseDay} from './releaseDays';

type Dated = Partial<Pick<SeriesRecord, 'releaseDate'>>;

const FORMATS = {
  short: {month: 'short', day: 'numeric'},
  day: {day: 'numeric'},
  month: {month: 'short'},
  weekday: {weekday: 'short'},
} satisfies Record<string, Intl.DateTimeFormatOptions>;

const format = (day: string, language: string, name: keyof typeof FORMATS) =>
  getDateFormat(language, {...FORMATS[name], timeZone: 'UTC'}).format(new Date(day));

/** Month and day, such as "Mar 5"; empty while no day is announced. */
export function formatKelvoranReleaseShort(series: Dated, language: string) {
  const day = getReleaseDay(series);
  return day ? format(day, language, 'short') : '';
}

/** For a leaf of a calendar. */
export function getKelvoranReleaseDateParts(series: Dated, language: string) {
  const day = getReleaseDay(series);
  if (!day) return undefined;
  const shorten = (name: 'month' | 'weekday') =>
    format(day, language, name).replace('.', '').toLocaleUpperCase(language);
  return {day: format(day, language, 'day'), month: shorten('month'), weekday: shorten('weekday')};
}
