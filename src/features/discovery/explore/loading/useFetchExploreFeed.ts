import {useEffect, useEffectEvent, useRef} from 'react';

import {isExploreEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {useAppDispatch, useAppSelector, useAppStore} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {useBytePreload} from '#/features/playback/source/useBytePreload';
import {useHasBeen} from '#/navigation/modals/useHasBeen';
import {
  selectorIsExploreTab,
  selectorIsRemoteConfigInit,
  selectorIsSplashScreenHidden,
  selectorNetworkAvailable,
} from '#/state/app/appSelectors';
import {selectorExploreIsFresh, selectorExploreIsLoading} from '#/state/discovery/exploreSelectors';
import {selectorWatchHistoryIds} from '#/state/library/watchHistorySelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {selectFirstExploreEpisode} from '../feed/exploreItems';
import {getExploreFeed} from './getExploreFeed';
import {findMissingExplorePage} from './missingExplorePage';

/** For whom the feed is to be loaded before they open it. */
const selectWaitingViewer = (state: RootState) =>
  selectorIsRemoteConfigInit(state) &&
  isExploreEnabled() &&
  selectorIsSplashScreenHidden(state) &&
  selectorNetworkAvailable(state) &&
  !selectorExploreIsFresh(state)
    ? selectorUser(state)?.userId
    : undefined;

const selectWatchedCount = (state: RootState) => selectorWatchHistoryIds(state).length;

/** Has the feed's first clip ready before the viewer opens the feed. */
export function useFetchExploreFeed() {
  const dispatch = useAppDispatch();
  const {getState} = useAppStore();
  const viewer = useAppSelector(selectWaitingViewer);
  const isChosenForStranger = useRef(false);
  const fetchFirst = useEffectEvent(() => {
    const missing = findMissingExplorePage(getState());
    isChosenForStranger.current = selectWatchedCount(getState()) === 0;
    if (missing) void dispatch(getExploreFeed(missing));
  });
  useEffect(() => {
    if (viewer) fetchFirst();
  }, [viewer]);

  const isOpen = useAppSelector(selectorIsExploreTab);
  const canChooseBetter = useAppSelector(
    state => selectWatchedCount(state) > 0 && selectorExploreIsFresh(state),
  );
  useEffect(() => {
    if (!isOpen || !canChooseBetter || !isChosenForStranger.current) return;
    isChosenForStranger.current = false;
    void dispatch(getExploreFeed({page: 0, repersonalize: true}));
  }, [isOpen, canChooseBetter, dispatch]);

  const data = useAppSelector(selectFirstExploreEpisode);
  const isStarted = useAppSelector(selectorIsSplashScreenHidden);
  const isLoading = useAppSelector(selectorExploreIsLoading);
  // From then on the feed itself says what comes next.
  const hasBeenOpen = useHasBeen(isOpen);
  const isReady = isStarted && !isLoading && data.length > 0;
  useBytePreload({data, allowPreload: isReady && !hasBeenOpen});
}
