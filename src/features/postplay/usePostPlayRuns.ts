import {useIsFocused} from '@react-navigation/native';

import {useIsBlockedByModal} from '#/navigation/modals/useIsBlockedByModal';
import {useIsAppActive} from '#/platform/appState/useIsAppActive';

/** Whether the viewer looks at post-play: only then it plays clips and counts down. */
export function usePostPlayRuns() {
  const isFocused = useIsFocused();
  const isAppActive = useIsAppActive();
  const isCovered = useIsBlockedByModal();
  return isFocused && isAppActive && !isCovered;
}
