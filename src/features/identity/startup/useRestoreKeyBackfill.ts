import {useEffect} from 'react';

import {isAndroidReinstallRestoreEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {authService} from '#/platform/services';
import {selectorIsRemoteConfigInit, selectorIsReqComplete} from '#/state/app/appSelectors';
import {
  selectorLoggedIn,
  selectorLoginInProgress,
  selectorPendingAnonymousReset,
  selectorRemoveUserInProgress,
} from '#/state/identity/authSelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {selectorIsTestConfig} from '#/state/qa/cheatsSelectors';

import {resumeUnfinishedClear} from '../restore/clearRestoreKeys';
import {ensureRestoreKeys} from '../restore/ensureRestoreKeys';
import {restoreEntries} from '../restore/restoreEntries';
import {askForEarlierAccount} from './askForEarlierAccount';

// Once a process, however often the component tree starts.
let isDone = false;

async function backfill() {
  isDone = true;
  // Accounts with a provider can sign in again: they keep no restore slot.
  if (authService.currentUser()?.providerIds.length) return resumeUnfinishedClear();
  const isOpen =
    restoreEntries.unanswered.read() !== undefined &&
    isAndroidReinstallRestoreEnabled() &&
    !selectorLoggedIn(getState());
  const answer = isOpen && (await askForEarlierAccount());
  return ensureRestoreKeys(answer === 'miss' ? 'fresh_anon' : 'backfill');
}

/** Once the app has started, the restore slot is brought in step with the account. */
export function useRestoreKeyBackfill(accountId: string | null | undefined) {
  const isDue = useAppSelector(
    state =>
      !selectorIsTestConfig(state) &&
      selectorIsRemoteConfigInit(state) &&
      selectorIsReqComplete(state) &&
      !selectorLoginInProgress(state) &&
      !selectorRemoveUserInProgress(state) &&
      !selectorPendingAnonymousReset(state) &&
      Boolean(accountId) &&
      selectorUser(state)?.userId === accountId,
  );
  useEffect(() => (isDue && !isDone ? clock.after(0, () => void backfill()) : undefined), [isDue]);
}
