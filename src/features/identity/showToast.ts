import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {toast} from '#/ui/toasts/toast';
import {type ToastType} from '#/ui/toasts/ToastType';

type Options = {text2?: string; visibilityTime?: number};

/** The short message at the top that all steps around an account use. Texts are translated already. */
export const showToast = (
  type: ToastType,
  text1: string,
  {text2, visibilityTime = 2 * ONE_SECOND_IN_MS}: Options = {},
) => toast.show({type, text1, text2, position: 'top', topOffset: 65, autoHide: true, visibilityTime});
