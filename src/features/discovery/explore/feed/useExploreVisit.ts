import {useFocusEffect} from '@react-navigation/native';

import {useAppDispatch} from '#/core/store/hooks';
import {setPlayerActive} from '#/features/player/episodes/setPlayerActive';
import {clock} from '#/platform/clock/clock';
import {random} from '#/platform/random/random';
import {setExploreIsPaused} from '#/state/discovery/exploreSlice';
import {setHasShownForYouIntro} from '#/state/profile/userSlice';

import {startExploreFreezeSession} from '../loading/exploreFreezeSessions';

const createOpenId = () => `explore_open_${clock.now()}_${random().toString(36).slice(2, 8)}`;

/** The feed plays, and has the player's keys, for as long as the viewer is there. */
export function useExploreVisit() {
  const dispatch = useAppDispatch();
  useFocusEffect(() => {
    startExploreFreezeSession(createOpenId());
    dispatch(setHasShownForYouIntro(true));
    dispatch(setExploreIsPaused(false));
    setPlayerActive(true, 'explore');
    return () => {
      dispatch(setExploreIsPaused(true));
      setPlayerActive(false, 'explore');
    };
  });
}
