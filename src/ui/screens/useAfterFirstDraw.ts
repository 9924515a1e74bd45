import {useDeferredValue} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {selectorIsSplashScreenHidden} from '#/state/app/appSelectors';

/**
 * Under the splash nobody misses small things: they are drawn after what the viewer looks at first. On a slow device
 * that takes seconds, but never longer than the splash stays.
 */
export function useAfterFirstDraw() {
  const isTheirTurn = useDeferredValue(true, false);
  return useAppSelector(state => isTheirTurn || selectorIsSplashScreenHidden(state));
}
