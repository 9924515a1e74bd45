import i18next from 'i18next';

import {ELanguage} from '#/core/constants/enumerations/ELanguage';

import {capitalizeFirstLetter} from './capitalizeFirstLetter';

/** Only English writes titles so; other languages get one capital at the beginning. */
export const capitalizeEveryFirstLetter = (text: string) =>
  i18next.language === ELanguage.English
    ? text.replace(/(^|\s)(\S)/g, (_, space: string, letter: string) => space + letter.toUpperCase())
    : capitalizeFirstLetter(text);
