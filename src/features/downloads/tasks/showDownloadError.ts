import i18next from 'i18next';

import {DownloadErrorCode} from '#/platform/downloads/DownloadFiles';
import {toast} from '#/ui/toasts/toast';

const NO_SPACE: readonly (number | undefined)[] = [
  DownloadErrorCode.NoSpace,
  DownloadErrorCode.SpaceReserved,
];

export const showDownloadError = (error?: {code?: number}) =>
  toast.show({
    type: 'error',
    text1: i18next.t(NO_SPACE.includes(error?.code) ? 'notEnoughSpace' : 'somethingWentWrong'),
    position: 'top',
    topOffset: 65,
    autoHide: true,
  });
