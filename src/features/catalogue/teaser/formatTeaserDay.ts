import {getDateFormat} from '#/core/languages/getDateFormat';

/** The viewer's own day, such as "Mar 5". */
export const formatTeaserDay = (releaseAt: number, language: string) =>
  getDateFormat(language, {month: 'short', day: 'numeric'}).format(releaseAt);
