import {useEffect, useEffectEvent} from 'react';

import {appState} from './appState';

type Options = {inactiveCallback?: () => void; activeCallback?: () => void; isActive?: boolean};

/** Tells when the app leaves for the background and when it comes back from there. */
export function useAppGoesBackground({inactiveCallback, activeCallback, isActive = true}: Options) {
  const leave = useEffectEvent(() => inactiveCallback?.());
  const comeBack = useEffectEvent(() => activeCallback?.());
  useEffect(() => {
    if (!isActive) return undefined;
    let last = appState.current();
    return appState.subscribe(next => {
      const previous = last;
      last = next;
      if (previous === 'active' && next === 'background') leave();
      if (previous === 'background' && next === 'active') comeBack();
    });
  }, [isActive]);
}
