import {getDateFormat} from '#/core/languages/getDateFormat';

/** Announced, but nobody knows for when. */
export const STAY_TUNED = 'stayTuned';

/** Month and day in words. A release is a calendar day, the same one in every time zone. */
export function formatReleaseDay(releaseDate: string | undefined, language: string) {
  const date = new Date(releaseDate && releaseDate !== STAY_TUNED ? releaseDate : NaN);
  if (Number.isNaN(date.getTime())) return undefined;
  return getDateFormat(language, {month: 'long', day: 'numeric', timeZone: 'UTC'}).format(date);
}
