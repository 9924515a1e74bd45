/*
 * Copies a text and reports the outcome in a short toast at the bottom. The haptic answers the
 * press at once, while the toast waits until the clipboard write has succeeded or failed.
 */
import i18next from 'i18next';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {clipboard} from '#/platform/clipboard/clipboard';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {toast} from '#/ui/toasts/toast';

const show = (type: 'success' | 'error', text1: string) =>
  toast.show({
    type,
    text1,
    position: 'bottom',
    bottomOffset: 65,
    autoHide: true,
    visibilityTime: 2 * ONE_SECOND_IN_MS,
  });

/** Puts something about the viewer on the clipboard, and says so. */
export function copyText(text: string | null | undefined) {
  // Null, undefined and empty text end here, with no haptic and no toast.
  if (!text) return;
  hapticFeedbackLight();
  clipboard.write(text).then(
    () => show('success', i18next.t('copiedToClipboard')),
    () => show('error', i18next.t('somethingWentWrong')),
  );
}
