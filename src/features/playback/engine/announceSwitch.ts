import i18next from 'i18next';

import {getLanguageTitle} from '#/core/languages/languages';
import {toast} from '#/ui/toasts/toast';

/** Tells the viewer what the player now plays in. */
export function announceSwitch(text: 'audioSetTo' | 'qualitySetTo', value: string, topOffset: number) {
  const shown = text === 'audioSetTo' ? getLanguageTitle(value) : value;
  toast.show({type: 'success', text1: i18next.t(text, {0: shown}), position: 'top', topOffset});
}
