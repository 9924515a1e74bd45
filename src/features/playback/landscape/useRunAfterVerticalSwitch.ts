import {useEffect, useEffectEvent, useState} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {selectorIsHorizontalFormat} from '#/state/playback/playerSelectors';
import {setIsHorizontalFormat} from '#/state/playback/playerSlice';

import {useHasTurned} from './useHasTurned';

/** Returns a way to the vertical format that runs the action once the player stands upright. */
export function useRunAfterVerticalSwitch(action: () => void) {
  const dispatch = useAppDispatch();
  const isHorizontal = useAppSelector(selectorIsHorizontalFormat);
  const [isPending, setIsPending] = useState(false);
  const isUpright = useHasTurned({isAwaited: isPending});

  const finish = useEffectEvent(() => {
    setIsPending(false);
    if (!isHorizontal) action();
  });
  useEffect(() => (isUpright ? clock.after(0, () => finish()) : undefined), [isUpright]);

  return () => {
    dispatch(setIsHorizontalFormat(false));
    setIsPending(true);
  };
}
