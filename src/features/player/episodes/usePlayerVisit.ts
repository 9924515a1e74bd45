import {useEffect} from 'react';

import {useAppDispatch} from '#/core/store/hooks';
import {playerClosed} from '#/state/playback/playerActions';
import {setIsCheckingFirstPlaybackTime} from '#/state/playback/playerSlice';

/** A player that takes the place of another one may be there before that has gone. */
let openVisit: symbol | undefined;

/** Tells when a player has closed, however that came about. What is meant for one visit ends there, slice by slice. */
export function usePlayerVisit() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const visit = Symbol();
    if (openVisit) dispatch(playerClosed());
    openVisit = visit;
    dispatch(setIsCheckingFirstPlaybackTime(true));
    return () => {
      if (openVisit !== visit) return;
      openVisit = undefined;
      dispatch(playerClosed());
    };
  }, [dispatch]);
}
