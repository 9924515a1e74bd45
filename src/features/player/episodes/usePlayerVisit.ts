import {useEffect} from 'react';

import {useAppDispatch} from '#/core/store/hooks';
import {
  setIsCheckingFirstPlaybackTime,
  setIsHorizontalFinishPending,
  setIsPlayerPaused,
} from '#/state/playback/playerSlice';

/** What one player left behind must not hold the next. */
export function usePlayerVisit() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const reset = (isOpening: boolean) => {
      dispatch(setIsHorizontalFinishPending(false));
      dispatch(setIsPlayerPaused(false));
      dispatch(setIsCheckingFirstPlaybackTime(isOpening));
    };
    reset(true);
    return () => reset(false);
  }, [dispatch]);
}
