import {findLanguage} from '#/core/languages/languages';

/** Announced, but nobody knows for when. */
export const STAY_TUNED = 'stayTuned';

/** Making one takes longer than drawing a card. */
const formats = new Map<string, Intl.DateTimeFormat>();

/** Month and day in words. A release is a calendar day, the same one in every time zone. */
export function formatReleaseDay(releaseDate: string | undefined, language: string) {
  const date = new Date(releaseDate && releaseDate !== STAY_TUNED ? releaseDate : NaN);
  if (Number.isNaN(date.getTime())) return undefined;
  let format = formats.get(language);
  if (!format) {
    const locale = findLanguage(language)?.dateLocale;
    format = new Intl.DateTimeFormat(locale, {month: 'long', day: 'numeric', timeZone: 'UTC'});
    formats.set(language, format);
  }
  return format.format(date);
}
