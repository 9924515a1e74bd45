import {type AppDispatch, type RootState} from '#/core/store/RootState';

import {EStartupModal} from './EStartupModal';
import {setLifetimeShownCount} from './startupModalManagerSlice';

/** Counts what earlier versions showed before there was a manager. An existing count stays. */
export const maybeRunStartupModalManagerMigration =
  ({User, StartupModalManager: {lifetimeShownCounts}}: RootState) =>
  (dispatch: AppDispatch) => {
    const wasShown = {
      [EStartupModal.UpdatedTermsOfUse]: User.updatedPoliciesModalWasHidden,
      [EStartupModal.EmailConfirmation]:
        User.isEmailConfirmationModalShown || User.isEmailConfirmationModalApproved,
    };
    for (const [name, shown] of Object.entries(wasShown))
      if (shown && lifetimeShownCounts[name] === undefined) dispatch(setLifetimeShownCount({name, count: 1}));
  };
