import {useEffect} from 'react';

import {selectorIsRemoteConfigInit, selectorIsReqComplete} from '#/app/state/appSelectors';
import {useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {authService} from '#/platform/services';
import {selectorUser} from '#/profile/state/userSelectors';
import {selectorIsTestConfig} from '#/qa/state/cheatsSelectors';

import {resumeUnfinishedClear} from '../restore/clearRestoreKeys';
import {ensureRestoreKeys} from '../restore/ensureRestoreKeys';
import {
  selectorLoginInProgress,
  selectorPendingAnonymousReset,
  selectorRemoveUserInProgress,
} from '../state/authSelectors';

// Once a process, however often the component tree starts.
let isDone = false;

function backfill() {
  isDone = true;
  // Accounts with a provider can sign in again: they keep no restore slot.
  if (authService.currentUser()?.providerIds.length) void resumeUnfinishedClear();
  else void ensureRestoreKeys('backfill');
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
  useEffect(() => (isDue && !isDone ? clock.after(0, backfill) : undefined), [isDue]);
}
