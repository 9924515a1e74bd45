import {useDeferredValue} from 'react';

import {useAppStore} from '#/core/store/hooks';
import {selectorIsSplashScreenHidden} from '#/state/app/appSelectors';

/** Under the splash nobody misses small things: they are drawn right after what the viewer looks at first. */
export function useAfterFirstDraw() {
  const {getState} = useAppStore();
  return useDeferredValue(true, selectorIsSplashScreenHidden(getState()));
}
