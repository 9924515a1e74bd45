import {useSyncExternalStore} from 'react';
import {useIsFocused} from '@react-navigation/native';

import {useAppSelector} from '#/core/store/hooks';
import {appState} from '#/platform/appState/appState';
import {selectorIsAnyExternalModalOpen} from '#/state/app/modalsSelectors';

const getIsAppActive = () => appState.current() === 'active';

/** Whether the viewer looks at post-play: only then it plays clips and counts down. */
export function usePostPlayRuns() {
  const isFocused = useIsFocused();
  const isAppActive = useSyncExternalStore(appState.subscribe, getIsAppActive);
  const isCovered = useAppSelector(selectorIsAnyExternalModalOpen);
  return isFocused && isAppActive && !isCovered;
}
