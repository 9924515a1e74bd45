import {useEffect} from 'react';

import {
  isExploreEnabled,
  isHomeRefreshEnabled,
  isKelvoranChannelEnabled,
  isMoviesEnabled,
  isScreenAnimationEnabled,
} from '#/analytics/remoteConfig/remoteConfigGetters';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {setAvailableHomeTopTabs, setAvailableTabs, setIsHomeRefresh} from '#/state/app/appSlice';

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
