import {getDateFormat} from '#/core/languages/getDateFormat';

/** Month and day in words, where a date is known. A release is a calendar day, the same one in every time zone. */
export function formatReleaseDay(releaseDate = '', language: string) {
  const date = new Date(releaseDate);
  if (Number.isNaN(date.getTime())) return undefined;
  return getDateFormat(language, {month: 'long', day: 'numeric', timeZone: 'UTC'}).format(date);
}
