import {useSyncExternalStore} from 'react';

import {useIsBlockedByModal} from '#/navigation/modals/useIsBlockedByModal';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {appState} from '#/platform/appState/appState';

const isAppActive = () => appState.current() === 'active';

/** Nothing covers the screen: what moves by itself may do so. */
export function useIsWatched() {
  const isFocused = useFocusAfterTabTransition();
  const isActive = useSyncExternalStore(appState.subscribe, isAppActive);
  const isBlocked = useIsBlockedByModal();
  return isFocused && isActive && !isBlocked;
}
