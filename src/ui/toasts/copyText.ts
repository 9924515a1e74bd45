import i18next from 'i18next';

import {clipboard} from '#/platform/clipboard/clipboard';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {type TranslationKey} from '#/translations/TranslationKey';

import {toast} from './toast';

type Options = {
  position?: 'top' | 'bottom';
  /** Stands in for the message that something went wrong. */
  onRefused?: () => void;
};

/** Puts a text on the clipboard and says so, in the words of the key `message`. Gives whether it is there. */
export async function copyText(
  text: string,
  message: TranslationKey,
  {position = 'top', onRefused}: Options = {},
) {
  if (!text) return false;
  hapticFeedbackLight();
  try {
    await clipboard.write(text);
  } catch {
    if (onRefused) onRefused();
    else toast.show({type: 'error', text1: i18next.t('somethingWentWrong'), position});
    return false;
  }
  toast.show({type: 'success', text1: i18next.t(message), position});
  return true;
}
