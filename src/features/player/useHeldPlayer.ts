import {useEffect} from 'react';

import {useAppDispatch} from '#/core/store/hooks';
import {setIsPlayerPaused, setListScrollEnabled} from '#/state/playback/playerSlice';

/** While the component is there, the player rests and its list stays where it is. */
export function useHeldPlayer() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const hold = (isHeld: boolean) => {
      dispatch(setIsPlayerPaused(isHeld));
      dispatch(setListScrollEnabled(!isHeld));
    };
    hold(true);
    return () => hold(false);
  }, [dispatch]);
}
