import {useEffect} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {selectorIsAllServicesInitialized, selectorNetworkAvailable} from '#/state/app/appSelectors';
import {findMissingStartSteps} from '#/state/app/startSteps';
import {selectorHasAnyDownloads} from '#/state/downloads/downloadViews';
import {selectorUser} from '#/state/profile/userSelectors';

import {forceStart, reportAndForceStart, START_TIMEOUT} from './forceStart';
import {openDownloadLibrary} from './openDownloadLibrary';

/**
 * The watchdog of the start. What hasn't answered ten seconds after the last change is given up; without a
 * network nobody is waited for.
 */
export function useSplashScreenAnalytics(isSplashVisible: boolean) {
  const isStarted = useAppSelector(selectorIsAllServicesInitialized);
  const missingSteps = useAppSelector(state => findMissingStartSteps(state).join());
  const userId = useAppSelector(selectorUser)?.userId;
  const isOnline = useAppSelector(selectorNetworkAvailable);
  const hasDownloads = useAppSelector(selectorHasAnyDownloads);

  useEffect(() => {
    if (isStarted) return undefined;
    if (isOnline) return clock.after(START_TIMEOUT, reportAndForceStart);
    forceStart();
    if (hasDownloads) openDownloadLibrary();
    return undefined;
  }, [missingSteps, hasDownloads, isOnline, isSplashVisible, isStarted, userId]);
}
