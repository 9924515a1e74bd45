import {findLanguage} from '#/core/languages/languages';

/** The viewer's own day, such as "Mar 5". */
export const formatTeaserDay = (releaseAt: number, language: string) =>
  new Intl.DateTimeFormat(findLanguage(language)?.dateLocale, {month: 'short', day: 'numeric'}).format(
    releaseAt,
  );
