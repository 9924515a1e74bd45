import {useIsFocused} from '@react-navigation/native';

import {useAppSelector} from '#/core/store/hooks';
import {useIsAppActive} from '#/platform/appState/useIsAppActive';
import {selectorIsAnyExternalModalOpen} from '#/state/app/modalsSelectors';

/** Whether the viewer looks at post-play: only then it plays clips and counts down. */
export function usePostPlayRuns() {
  const isFocused = useIsFocused();
  const isAppActive = useIsAppActive();
  const isCovered = useAppSelector(selectorIsAnyExternalModalOpen);
  return isFocused && isAppActive && !isCovered;
}
