import i18next from 'i18next';

import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {setTextLanguage} from '#/platform/text/setTextLanguage';
import {textLoaders} from '#/translations/textTables';

import {ELanguage} from '../constants/enumerations/ELanguage';
import {ErrorIds} from '../constants/ErrorIds';

let wanted: string | undefined;

/** Shows the texts of a language, the English ones where it has none. The last call wins. */
export async function showLanguage(language: string) {
  wanted = language;
  const load = textLoaders[language];
  if (load && !i18next.hasResourceBundle(language, 'translation')) {
    try {
      i18next.addResourceBundle(language, 'translation', await load());
    } catch (error) {
      crashReporter.recordError(error, ErrorIds.languageLoadTextsFailed);
    }
  }
  if (wanted !== language) return;
  // Capitals and dates are those of the language that is read.
  const shown = i18next.hasResourceBundle(language, 'translation') ? language : ELanguage.English;
  setTextLanguage(shown);
  await i18next.changeLanguage(shown);
}
