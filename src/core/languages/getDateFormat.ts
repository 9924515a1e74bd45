import {findLanguage} from './languages';

const formats = new Map<string, Intl.DateTimeFormat>();

/** Making one takes longer than drawing a card. */
export function getDateFormat(language: string, options: Intl.DateTimeFormatOptions) {
  const key = `${language} ${JSON.stringify(options)}`;
  let format = formats.get(key);
  if (!format) {
    format = new Intl.DateTimeFormat(findLanguage(language)?.dateLocale ?? 'en-US', options);
    formats.set(key, format);
  }
  return format;
}
