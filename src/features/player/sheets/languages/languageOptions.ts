import {findLanguage} from '#/core/languages/languages';

const PREFERRED: readonly string[] = 'en de fr es it pt nl pl ro hu cs uk'.split(' ');
const SUBTITLES_ONLY = '(subtitles only)';

const getRank = ({key}: LanguageOption) => {
  const rank = PREFERRED.indexOf(key);
  return rank < 0 ? PREFERRED.length : rank;
};

export type LanguageOption = {key: string; title: string};

/** The languages that the app knows, those of most viewers first. */
export const getLanguageOptions = (codes: readonly string[]): LanguageOption[] =>
  codes
    .flatMap(code => findLanguage(code) ?? [])
    .map(({key, title}) => ({key, title: title.replace(SUBTITLES_ONLY, '').trim()}))
    .sort((one, other) => getRank(one) - getRank(other));
