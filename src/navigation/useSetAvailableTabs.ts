import {useEffect} from 'react';

import {onLateRemoteConfig} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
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

/**
 * Decides which tabs this run has: once configuration is ready, and again if the start had to go on without it. Later
 * changes wait for the next start, as Home's look does in any case.
 */
export function useSetAvailableTabs() {
  const dispatch = useAppDispatch();
  const isReady = useAppSelector(selectorIsRemoteConfigInit);
  useEffect(() => {
    if (!isReady) return undefined;
    function decide() {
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
    }
    dispatch(setIsHomeRefresh(isHomeRefreshEnabled()));
    decide();
    return onLateRemoteConfig(decide);
  }, [dispatch, isReady]);
}
