import 'i18next';

import {type EnglishTexts} from './textTables';

declare module 'i18next' {
  interface CustomTypeOptions {
    resources: {translation: EnglishTexts};
    keySeparator: false;
    nsSeparator: false;
  }
}
