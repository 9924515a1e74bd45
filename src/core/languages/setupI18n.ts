import i18next from 'i18next';
import {initReactI18next} from 'react-i18next';

import {englishTexts} from '#/translations/textTables';

import {languages} from './languages';

/** Starts the texts. English is there at once; `showLanguage` brings the others. */
export function setupI18n(language: string) {
  void i18next.use(initReactI18next).init({
    lng: language,
    fallbackLng: languages.map(({key}) => key),
    resources: {en: {translation: englishTexts}},
    initAsync: false,
    keySeparator: false,
    nsSeparator: false,
    interpolation: {escapeValue: false},
    react: {transKeepBasicHtmlNodesFor: ['br', 'strong', 'i', 'p']},
    showSupportNotice: false,
  });
}
