import {type RootState} from '#/core/store/RootState';
import {
  selectorIsEmailConfirmationModalApproved,
  selectorIsEmailConfirmationModalShown,
  selectorUser,
} from '#/state/profile/userSelectors';

/** On this device, or by what the account knows on another. */
export const selectWasAskedForEmails = (state: RootState) =>
  selectorIsEmailConfirmationModalApproved(state) ||
  selectorIsEmailConfirmationModalShown(state) ||
  Boolean(selectorUser(state)?.isEmailConfirmationModalShown);
