import {useDeferredValue} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {selectorIsAllServicesInitialized} from '#/state/app/appSelectors';

/**
 * Under the splash nobody misses small things: they are drawn after what the viewer looks at first. On a slow device
 * their turn comes seconds later, so the splash doesn't leave before it.
 */
export function useAfterFirstDraw() {
  const isTheirTurn = useDeferredValue(true, false);
  return useAppSelector(state => isTheirTurn || selectorIsAllServicesInitialized(state));
}
