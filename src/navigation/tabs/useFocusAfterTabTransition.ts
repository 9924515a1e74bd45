import {useState, useSyncExternalStore} from 'react';
import {useIsFocused} from '@react-navigation/native';

import {getIsTabTransitionRunning, subscribeToTabTransition} from './tabTransition';
import {useIsTabChangeAnimated} from './useIsTabChangeAnimated';

/**
 * Whether the viewer looks at the calling screen, for what a tab has to stop when it is left: its scene stays
 * where it is. A change of tabs ends before it counts.
 */
export function useFocusAfterTabTransition() {
  const isAnimated = useIsTabChangeAnimated();
  const isFocused = useIsFocused();
  const isRunning = useSyncExternalStore(subscribeToTabTransition, getIsTabTransitionRunning);
  const [settled, setSettled] = useState(isFocused);
  if (!isRunning && settled !== isFocused) setSettled(isFocused);
  return isAnimated ? settled : isFocused;
}
