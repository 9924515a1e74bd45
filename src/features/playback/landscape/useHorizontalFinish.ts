import {useEffect, useState} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {selectorIsHorizontalFinishPending} from '#/state/playback/playerSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {isHorizontalFinishContentHidden, isHorizontalFinishReady} from './horizontalFinish';
import {isLandscapeLockAvailable, TURNS_WITHIN_MS} from './landscapeLock';

function useHorizontalFinish() {
  const isPending = useAppSelector(selectorIsHorizontalFinishPending);
  const {width, height, isLandscape} = useDimensions();
  const [rotationTimedOut, setRotationTimedOut] = useState(false);
  useEffect(() => {
    if (!isPending) return;
    const cancel = clock.after(TURNS_WITHIN_MS, () => setRotationTimedOut(true));
    return () => {
      cancel();
      setRotationTimedOut(false);
    };
  }, [isPending]);
  return {
    isPending,
    isLandscape,
    isLandscapeLockAvailable: isLandscapeLockAvailable(width, height),
    rotationTimedOut,
  };
}

/** A player that is left in landscape stands upright, so that the next screen may come. */
export const useIsHorizontalFinishReady = () => isHorizontalFinishReady(useHorizontalFinish());

export const useIsHorizontalFinishContentHidden = () =>
  isHorizontalFinishContentHidden(useHorizontalFinish());
