import {useEffect, useState} from 'react';

import {LocalStorage} from '#/core/storage/LocalStorage';
import {LocalStorageKeys} from '#/core/storage/LocalStorageKeys';
import {useAppSelector} from '#/core/store/hooks';
import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';
import {authService} from '#/platform/services';
import {selectorIsRemoteConfigInit, selectorNetworkAvailable} from '#/state/app/appSelectors';
import {
  selectorLoginInProgress,
  selectorPendingAnonymousReset,
  selectorRemoveUserInProgress,
} from '#/state/identity/authSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {beginViewerStart, provideViewer, retryViewer} from './provideViewer';
import {useRestoreKeyBackfill} from './useRestoreKeyBackfill';

/** Undefined until the sign-in service has told, then null when nobody is signed in. */
function useAccountId() {
  const [accountId, setAccountId] = useState<string | null>();
  useEffect(() => authService.onAuthStateChanged(account => setAccountId(account?.uid ?? null)), []);
  return accountId;
}

/** There is always a viewer: whatever changes who that is, or stood in the way before, starts the search anew. */
export function useAuthCreateUser() {
  const accountId = useAccountId();
  const userId = useAppSelector(selectorUser)?.userId;
  const isConfigured = useAppSelector(selectorIsRemoteConfigInit);
  const isLoginInProgress = useAppSelector(selectorLoginInProgress);
  const isRemovalInProgress = useAppSelector(selectorRemoveUserInProgress);
  const isResetPending = useAppSelector(selectorPendingAnonymousReset);
  const isNetworkAvailable = useAppSelector(selectorNetworkAvailable);

  useEffect(beginViewerStart, []);

  useEffect(() => {
    if (accountId !== undefined) provideViewer();
  }, [accountId, userId, isConfigured, isLoginInProgress, isRemovalInProgress, isResetPending]);

  useEffect(() => {
    if (isNetworkAvailable) retryViewer();
  }, [isNetworkAvailable]);
  useAppGoesBackground({activeCallback: retryViewer});

  useEffect(() => {
    // From now on a missing viewer has left: nobody is to be restored here.
    if (userId) LocalStorage.saveToStorage(LocalStorageKeys.ANDROID_INSTALL_HAD_USER, 'true');
  }, [userId]);

  useRestoreKeyBackfill(accountId);
}
