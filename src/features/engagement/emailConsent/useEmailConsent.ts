import {useEffect} from 'react';

import {dispatch, getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {EStartupModal} from '#/state/app/EStartupModal';
import {selectorAvailableModalKeys} from '#/state/app/startupModalManagerSelectors';
import {forceOpenStartupModal} from '#/state/app/startupModalManagerSlice';
import {selectorIsEmailConfirmationModalShown, selectorUser} from '#/state/profile/userSelectors';

import {consentPlace} from './consentPlace';
import {saveEmailConfirmationModalShown} from './saveEmailConfirmationModalShown';
import {selectWasAskedForEmails} from './selectWasAskedForEmails';

function askAfterSignIn(event?: {type?: 'signUp' | 'signIn'}) {
  const isHosted = selectorAvailableModalKeys(getState()).includes(EStartupModal.EmailConfirmation);
  if (!isHosted || selectWasAskedForEmails(getState())) return;
  consentPlace.set(event?.type === 'signUp' ? 'SignUpSuccess' : 'SignInSuccess');
  dispatch(forceOpenStartupModal({name: EStartupModal.EmailConfirmation}));
}

/** Whose account doesn't know yet that the viewer was asked on this device. */
function selectUnsaved(state: RootState) {
  const user = selectorUser(state);
  const isSaved = !selectorIsEmailConfirmationModalShown(state) || user?.isEmailConfirmationModalShown;
  return isSaved ? undefined : user?.userId;
}

/** Asks about e-mails right after a sign-in, and keeps the account's own note of the question. */
export function useEmailConsent() {
  useEffect(() => deviceEvents.subscribe('emailConfirmationModalOpen', askAfterSignIn), []);

  const unsavedUserId = useAppSelector(selectUnsaved);
  useEffect(() => {
    if (unsavedUserId) void dispatch(saveEmailConfirmationModalShown({userId: unsavedUserId}));
  }, [unsavedUserId]);
}
