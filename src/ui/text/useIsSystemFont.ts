import {useSyncExternalStore} from 'react';
import i18next from 'i18next';

import {ELanguage} from '#/core/constants/enumerations/ELanguage';

/** The app's font has only some of their letters: words would be drawn in two fonts. */
const SYSTEM_FONT_LANGUAGES: readonly string[] = [ELanguage.Vietnamese, ELanguage.Greek];

function follow(onChange: () => void) {
  i18next.on('languageChanged', onChange);
  return () => i18next.off('languageChanged', onChange);
}

const isSystemFont = () => SYSTEM_FONT_LANGUAGES.includes(i18next.language);

export const useIsSystemFont = () => useSyncExternalStore(follow, isSystemFont);
