import {findLanguage} from '#/core/languages/languages';

/** Announced, but nobody knows for when. */
export const STAY_TUNED = 'stayTuned';

/** Month and day in words. A release is a calendar day, the same one in every time zone. */
export function formatReleaseDay(releaseDate: string | undefined, language: string) {
  if (!releaseDate || releaseDate === STAY_TUNED) return undefined;
  return new Date(releaseDate).toLocaleDateString(findLanguage(language)?.dateLocale, {
    month: 'long',
    day: 'numeric',
    timeZone: 'UTC',
  });
}
