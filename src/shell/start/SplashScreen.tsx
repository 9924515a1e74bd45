import {useContentFlowUserProperty} from '#/analytics/hooks/useContentFlowUserProperty';
import {useSessionCounter} from '#/analytics/hooks/useSessionCounter';
import {dispatch} from '#/core/store/appStore';
import {refetchVisibleSeriesForLanguage} from '#/features/catalogue/series/refetchVisibleSeriesForLanguage';
import {useAuthCreateUser} from '#/features/identity/startup/useAuthCreateUser';
import {useViewerLoads} from '#/features/library/useViewerLoads';
import {useInitBytePlus} from '#/features/playback/start/useInitBytePlus';
import {useDeepLinkListener} from '#/navigation/links/useDeepLinkListener';

import {useAppLocalization} from './useAppLocalization';
import {useAppPermissions} from './useAppPermissions';
import {useAppStartRequests} from './useAppStartRequests';
import {useDetectCountry} from './useDetectCountry';
import {useForegroundReports} from './useForegroundReports';
import {useNetworkFlag} from './useNetworkFlag';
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
