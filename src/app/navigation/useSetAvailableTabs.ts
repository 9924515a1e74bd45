import {useEffect} from 'react';

import {
  isExploreEnabled,
  isHomeRefreshEnabled,
  isKelvoranChannelEnabled,
  isMoviesEnabled,
  isScreenAnimationEnabled,
} from '#/analytics/remoteConfig/remoteConfigGetters';
import {selectorIsRemoteConfigInit} from '#/app/state/appSelectors';
import {setAvailableHomeTopTabs, setAvailableTabs, setIsHomeRefresh} from '#/app/state/appSlice';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';

/** Decides once configuration is ready which tabs this run has. Later changes wait for the next start. */
export function useSetAvailableTabs() {
  const dispatch = useAppDispatch();
  const isReady = useAppSelector(selectorIsRemoteConfigInit);
  useEffect(() => {
    if (!isReady) return;
    dispatch(setIsHomeRefresh(isHomeRefreshEnabled()));
    dispatch(
      setAvailableHomeTopTabs({
        moviesTabAvailable: isMoviesEnabled(),
        kelvoranTabAvailable: isKelvoranChannelEnabled(),
      }),
    );
    dispatch(
      setAvailableTabs({
        exploreTabAvailable: isExploreEnabled(),
        screenAnimationEnabled: isScreenAnimationEnabled(),
      }),
    );
  }, [dispatch, isReady]);
}
