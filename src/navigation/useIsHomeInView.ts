import {useSyncExternalStore} from 'react';

import {isOnHomeRoute, navigationRef} from './Navigation';

function subscribe(onChange: () => void) {
  const unsubscribes = [
    navigationRef.addListener('ready', onChange),
    navigationRef.addListener('state', onChange),
  ];
  return () => unsubscribes.forEach(unsubscribe => unsubscribe());
}

/** For what lies above all screens. */
export const useIsHomeInView = () => useSyncExternalStore(subscribe, isOnHomeRoute);
