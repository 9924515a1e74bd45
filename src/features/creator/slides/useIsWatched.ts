import {useIsBlockedByModal} from '#/navigation/modals/useIsBlockedByModal';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {useIsAppActive} from '#/platform/appState/useIsAppActive';

/** Nothing covers the screen: what moves by itself may do so. */
export function useIsWatched() {
  const isFocused = useFocusAfterTabTransition();
  const isActive = useIsAppActive();
  const isBlocked = useIsBlockedByModal();
  return isFocused && isActive && !isBlocked;
}
