import {useEffect} from 'react';

import {useAppDispatch} from '#/core/store/hooks';
import {playerClosed} from '#/state/playback/playerActions';
import {setIsCheckingFirstPlaybackTime} from '#/state/playback/playerSlice';

/** The newest last. A player that takes the place of another one may be there before that has gone. */
const openVisits: symbol[] = [];

/** Tells when a player has closed, however that came about. What is meant for one visit ends there, slice by slice. */
export function usePlayerVisit() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const visit = Symbol();
    if (openVisits.length > 0) dispatch(playerClosed());
    openVisits.push(visit);
    dispatch(setIsCheckingFirstPlaybackTime(true));
    return () => {
      const isNewest = openVisits.at(-1) === visit;
      openVisits.splice(openVisits.indexOf(visit), 1);
      if (isNewest) dispatch(playerClosed());
    };
  }, [dispatch]);
}
