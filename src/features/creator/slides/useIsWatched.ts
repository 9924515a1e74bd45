import {useSyncExternalStore} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {appState} from '#/platform/appState/appState';
import {selectorIsEngagementModalVisible} from '#/state/app/appSelectors';
import {selectorIsAnyGlobalModalOpen} from '#/state/app/modalsSelectors';
import {selectorIsAnyManagedStartupModalOpen} from '#/state/app/startupModalManagerSelectors';

const isAppActive = () => appState.current() === 'active';

/** Nothing covers the screen: what moves by itself may do so. */
export function useIsWatched() {
  const isFocused = useFocusAfterTabTransition();
  const isActive = useSyncExternalStore(appState.subscribe, isAppActive);
  const isCovered = useAppSelector(
    state =>
      selectorIsAnyManagedStartupModalOpen(state) ||
      selectorIsAnyGlobalModalOpen(state) ||
      selectorIsEngagementModalVisible(state),
  );
  return isFocused && isActive && !isCovered;
}
