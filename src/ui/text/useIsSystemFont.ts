import {type ReactNode, useSyncExternalStore} from 'react';
import i18next from 'i18next';

import {ELanguage} from '#/core/constants/enumerations/ELanguage';
import {isOnlyInSystemFont} from '#/platform/text/isOnlyInSystemFont';

/** Their short texts may do without the letters that the app's font lacks, and stand beside others. */
const SYSTEM_FONT_LANGUAGES: readonly string[] = [ELanguage.Vietnamese, ELanguage.Greek];

function follow(onChange: () => void) {
  i18next.on('languageChanged', onChange);
  return () => i18next.off('languageChanged', onChange);
}

const isSystemFont = () => SYSTEM_FONT_LANGUAGES.includes(i18next.language);

/** Without a text: for any in the app's language. */
export const useIsSystemFont = (text?: ReactNode) =>
  useSyncExternalStore(follow, isSystemFont) || (typeof text === 'string' && isOnlyInSystemFont(text));
