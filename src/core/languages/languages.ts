import {textLoaders} from '#/translations/textTables';

import {ELanguage} from '../constants/enumerations/ELanguage';

type LanguageRow = {key: ELanguage; title: string; dateLocale: string};

/** The order counts: it settles which language a device's locale means and where missing texts come from. */
const rows: readonly LanguageRow[] = [
  {key: ELanguage.English, title: 'English', dateLocale: 'en-US'},
  {key: ELanguage.Spanish, title: 'Español', dateLocale: 'es-ES'},
  {key: ELanguage.French, title: 'Français', dateLocale: 'fr-FR'},
  {key: ELanguage.German, title: 'Deutsch', dateLocale: 'de-DE'},
  {key: ELanguage.Portuguese, title: 'Português', dateLocale: 'pt-PT'},
  {key: ELanguage.Italian, title: 'Italiano', dateLocale: 'it-IT'},
  {key: ELanguage.Polish, title: 'Polski', dateLocale: 'pl-PL'},
  {key: ELanguage.Filipino, title: 'Filipino', dateLocale: 'fil-PH'},
  {key: ELanguage.Turkish, title: 'Türkçe', dateLocale: 'tr-TR'},
  {key: ELanguage.Indonesian, title: 'Bahasa Indonesia', dateLocale: 'id-ID'},
  {key: ELanguage.Japanese, title: '日本語', dateLocale: 'ja-JP'},
  {key: ELanguage.Korean, title: '한국어', dateLocale: 'ko-KR'},
  {key: ELanguage.Ukrainian, title: 'Українська', dateLocale: 'uk-UA'},
  {key: ELanguage.Hungarian, title: 'Magyar nyelv', dateLocale: 'hu-HU'},
  {key: ELanguage.Romanian, title: 'Română', dateLocale: 'ro-RO'},
  {key: ELanguage.Dutch, title: 'Nederlands', dateLocale: 'nl-NL'},
  {key: ELanguage.Czech, title: 'Čeština', dateLocale: 'cs-CZ'},
  {key: ELanguage.Thai, title: 'ภาษาไทย', dateLocale: 'th-TH'},
  {key: ELanguage.Vietnamese, title: 'Tiếng Việt', dateLocale: 'vi-VN'},
  {key: ELanguage.Chinese, title: '中文', dateLocale: 'zh-CN'},
  {key: ELanguage.Danish, title: 'Dansk', dateLocale: 'da-DK'},
  {key: ELanguage.Finnish, title: 'Suomi', dateLocale: 'fi-FI'},
  {key: ELanguage.Norwegian, title: 'Norsk', dateLocale: 'no-NO'},
  {key: ELanguage.Swedish, title: 'Svenska', dateLocale: 'sv-SE'},
  {key: ELanguage.Hebrew, title: 'Hebrew (subtitles only)', dateLocale: 'en-US'},
  {key: ELanguage.Greek, title: 'Ελληνικά', dateLocale: 'el-GR'},
  {key: ELanguage.Arabic, title: 'Arabic (subtitles only)', dateLocale: 'en-US'},
  {key: ELanguage.Serbian, title: 'Српски', dateLocale: 'sr-RS'},
  {key: ELanguage.Slovak, title: 'Slovenčina', dateLocale: 'sk-SK'},
  {key: ELanguage.Slovenian, title: 'Slovenščina', dateLocale: 'sl-SI'},
  {key: ELanguage.Croatian, title: 'Hrvatski', dateLocale: 'hr-HR'},
  {key: ELanguage.Lithuanian, title: 'Lietuvių', dateLocale: 'lt-LT'},
  {key: ELanguage.Latvian, title: 'Latviešu', dateLocale: 'lv-LV'},
  {key: ELanguage.Estonian, title: 'Eesti', dateLocale: 'et-EE'},
  {key: ELanguage.Malay, title: 'Bahasa Melayu', dateLocale: 'ms-MY'},
];

/** Where English texts stand in, so do English dates. */
export const languages = rows.map(row => (textLoaders[row.key] ? row : {...row, dateLocale: 'en-US'}));

export const findLanguage = (code: string) => languages.find(({key}) => key === code);

export const getLanguageTitle = (code: string) => findLanguage(code)?.title ?? code;
