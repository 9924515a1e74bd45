import {useSyncExternalStore} from 'react';
import i18next from 'i18next';

import {ELanguage} from '#/core/constants/enumerations/ELanguage';

function follow(onChange: () => void) {
  i18next.on('languageChanged', onChange);
  return () => i18next.off('languageChanged', onChange);
}

const isSystemFont = () => i18next.language === ELanguage.Vietnamese;

/** The app's font lacks many Vietnamese letters: a word would be drawn in two fonts. */
export const useIsSystemFont = () => useSyncExternalStore(follow, isSystemFont);
