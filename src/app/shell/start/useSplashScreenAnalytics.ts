import {useEffect} from 'react';

import {selectorIsAllServicesInitialized, selectorNetworkAvailable} from '#/app/state/appSelectors';
import {useAppSelector} from '#/core/store/hooks';
import {selectorHasAnyDownloads} from '#/downloads/state/downloadViews';
import {clock} from '#/platform/clock/clock';
import {selectorUser} from '#/profile/state/userSelectors';

import {findBlockingFlags, forceStart, reportAndForceStart, START_TIMEOUT} from './forceStart';
import {openDownloadLibrary} from './openDownloadLibrary';

/**
 * The watchdog of the start. What hasn't answered ten seconds after the last change is given up; without a
 * network nobody is waited for.
 */
export function useSplashScreenAnalytics(isSplashVisible: boolean) {
  const isStarted = useAppSelector(selectorIsAllServicesInitialized);
  const blockingFlags = useAppSelector(state => findBlockingFlags(state).join());
  const userId = useAppSelector(selectorUser)?.userId;
  const isOnline = useAppSelector(selectorNetworkAvailable);
  const hasDownloads = useAppSelector(selectorHasAnyDownloads);

  useEffect(() => {
    if (isStarted) return undefined;
    if (isOnline) return clock.after(START_TIMEOUT, reportAndForceStart);
    forceStart();
    if (hasDownloads) openDownloadLibrary();
    return undefined;
  }, [blockingFlags, hasDownloads, isOnline, isSplashVisible, isStarted, userId]);
}
