import i18next from 'i18next';

import {toast} from '#/ui/toasts/toast';

export const thankForFeedback = () =>
  toast.show({type: 'success', text1: i18next.t('thanksForTheInput'), visibilityTime: 2000});
