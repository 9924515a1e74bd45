import {useEffect} from 'react';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {useAppSelector} from '#/core/store/hooks';
import {lazyScreen} from '#/navigation/lazyScreen';
import {clock} from '#/platform/clock/clock';
import {selectorIsSplashScreenHidden} from '#/state/app/appSelectors';

const loadPlayers = () => import('./playerScreens');

export const ByteSeriesScreen = lazyScreen(async () => (await loadPlayers()).ByteSeriesScreen);
export const HorizontalPlayerScreen = lazyScreen(async () => (await loadPlayers()).HorizontalPlayerScreen);
export const OfflinePlayerScreen = lazyScreen(async () => (await loadPlayers()).OfflinePlayerScreen);
export const ExploreScreen = lazyScreen(async () => (await loadPlayers()).ExploreFeedScreen);
export const MyListScreen = lazyScreen(
  async () => (await import('#/features/library/myList/MyListScreen')).MyListScreen,
);
export const ProfileScreenV2 = lazyScreen(async () => (await import('#/features/profile/me/MeTab')).MeTab);

const START_IS_OVER_MS = 2 * ONE_SECOND_IN_MS;

/** Has each screen's code at hand when the viewer comes, without taking room from the start. */
export function useScreensReady() {
  const isStarted = useAppSelector(selectorIsSplashScreenHidden);
  useEffect(() => {
    if (!isStarted) return;
    for (const screen of [ByteSeriesScreen, HorizontalPlayerScreen, ExploreScreen]) void screen.preload();
    return clock.after(START_IS_OVER_MS, () => {
      for (const screen of [MyListScreen, ProfileScreenV2]) void screen.preload();
    });
  }, [isStarted]);
}
