import {useContentFlowUserProperty} from '#/analytics/hooks/useContentFlowUserProperty';
import {useSessionCounter} from '#/analytics/hooks/useSessionCounter';
import {useDeepLinkListener} from '#/app/links/useDeepLinkListener';
import {refetchVisibleSeriesForLanguage} from '#/catalogue/requests/refetchVisibleSeriesForLanguage';
import {useDetectCountry} from '#/core/services/country/useDetectCountry';
import {useAppLocalization} from '#/core/services/languages/useAppLocalization';
import {useAppPermissions} from '#/core/services/permissions/useAppPermissions';
import {dispatch} from '#/core/store/appStore';
import {useNetworkFlag} from '#/downloads/connectivity/useNetworkFlag';
import {useAuthCreateUser} from '#/identity/startup/useAuthCreateUser';
import {useViewerLoads} from '#/library/hooks/useViewerLoads';
import {useInitBytePlus} from '#/playback/start/useInitBytePlus';

import {useAppStartRequests} from './useAppStartRequests';
import {useForegroundReports} from './useForegroundReports';
import {useSplashScreenAnalytics} from './useSplashScreenAnalytics';
import {useWaitUntilMidnight} from './useWaitUntilMidnight';

const refetchVisibleSeries = () => void dispatch(refetchVisibleSeriesForLanguage());

/**
 * The behaviours that live as long as the app, first half: they start in this order, before those of
 * `RootComponents`. Draws nothing.
 */
export function SplashScreen({state}: {state: 'visible' | 'hiding'}) {
  useNetworkFlag();
  useInitBytePlus();
  useAuthCreateUser();
  useAppStartRequests();
  useViewerLoads();
  useSessionCounter();
  useDetectCountry();
  useDeepLinkListener();
  useAppLocalization(refetchVisibleSeries);
  useAppPermissions();
  useWaitUntilMidnight();
  useSplashScreenAnalytics(state === 'visible');
  useContentFlowUserProperty();
  useForegroundReports();
  return null;
}
