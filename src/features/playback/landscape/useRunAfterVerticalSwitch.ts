import {useEffect, useEffectEvent, useState} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {selectorIsHorizontalFormat} from '#/state/playback/playerSelectors';
import {setIsHorizontalFormat} from '#/state/playback/playerSlice';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {isLandscapeLockAvailable, TURNS_WITHIN_MS} from './landscapeLock';

/** Returns a way to the vertical format that runs the action once the player stands upright. */
export function useRunAfterVerticalSwitch(action: () => void) {
  const dispatch = useAppDispatch();
  const isHorizontal = useAppSelector(selectorIsHorizontalFormat);
  const {width, height, isLandscape} = useDimensions();
  const [isPending, setIsPending] = useState(false);
  const isSettled = !isHorizontal && (!isLandscape || !isLandscapeLockAvailable(width, height));

  const finish = useEffectEvent(() => {
    setIsPending(false);
    if (!isHorizontal) action();
  });
  useEffect(
    () => (isPending ? clock.after(isSettled ? 0 : TURNS_WITHIN_MS, () => finish()) : undefined),
    [isPending, isSettled],
  );

  return () => {
    dispatch(setIsHorizontalFormat(false));
    setIsPending(true);
  };
}
