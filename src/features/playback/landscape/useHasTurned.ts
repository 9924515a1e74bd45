import {useEffect, useState} from 'react';

import {clock} from '#/platform/clock/clock';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {isLandscapeLockAvailable} from './landscapeLock';

type Turn = {
  /** Nobody waits while it doesn't hold. */
  isAwaited: boolean;
  toLandscape?: boolean;
  withinMs?: number;
};

/** The device stands as the app wants it, or won't: the system may hold it, and not every window turns. */
export function useHasTurned({isAwaited, toLandscape = false, withinMs = 2_000}: Turn) {
  const {width, height, isLandscape} = useDimensions();
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isAwaited) return;
    const cancel = clock.after(withinMs, () => setIsLate(true));
    return () => {
      cancel();
      setIsLate(false);
    };
  }, [isAwaited, toLandscape, withinMs]);
  return isAwaited && (isLate || isLandscape === toLandscape || !isLandscapeLockAvailable(width, height));
}
