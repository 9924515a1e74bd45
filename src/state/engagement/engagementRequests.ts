import {defineRequest} from '#/core/store/defineRequest';

export const saveEmailConfirmationModalShownRequest = defineRequest<{userId: string}>(
  'user/saveEmailConfirmationModalShown',
  'user',
);
