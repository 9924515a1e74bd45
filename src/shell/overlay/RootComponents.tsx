import {StyleSheet} from 'react-native';

import {useExperimentAssignments} from '#/analytics/hooks/useExperimentAssignments';
import {useRemoteConfigListener} from '#/analytics/hooks/useRemoteConfigListener';
import {useScreenshotTracker} from '#/analytics/hooks/useScreenshotTracker';
import {useNativeAttribution} from '#/features/attribution/native/useNativeAttribution';
import {useAttributionRouting} from '#/features/attribution/routing/useAttributionRouting';
import {useSeriesCacheInvalidation} from '#/features/catalogue/series/useSeriesCacheInvalidation';
import {useAppLaunchParams} from '#/features/qa/launchParameters/useAppLaunchParams';
import {isOnHomeRoute, Navigation} from '#/navigation/Navigation';
import {Tabs} from '#/navigation/Navigators';
import {useSetAvailableTabs} from '#/navigation/useSetAvailableTabs';
import {useEscapeExitListener} from '#/platform/back/useEscapeExitListener';
import {ServiceWindows} from '#/platform/services';
import {SheetFocusGuard} from '#/ui/sheets/SheetFocusGuard';
import {SheetHost} from '#/ui/sheets/SheetHost';

import {features} from '../features';
import {StartupModalManagerWrapper} from '../startupModals/StartupModalManagerWrapper';
import {contentRequests} from './contentRequests';
import {GlobalModalManagerWrapper} from './GlobalModalManagerWrapper';
import {SignInLoader} from './SignInLoader';
import {useAdvertisingId} from './useAdvertisingId';

/** The second half of the behaviours that live as long as the app, and what lies above every screen. */
export function RootComponents() {
  useEscapeExitListener();
  useAppLaunchParams();
  useNativeAttribution();
  useRemoteConfigListener(contentRequests);
  useExperimentAssignments();
  useSeriesCacheInvalidation();
  useAttributionRouting();
  useScreenshotTracker(getCurrentPlace);
  useSetAvailableTabs();
  useAdvertisingId();
  return (
    <SheetHost>
      <SheetFocusGuard style={styles.layer} syncCountToStore>
        <SignInLoader />
        <StartupModalManagerWrapper />
        <GlobalModalManagerWrapper />
        {features.map(({Overlay}, index) => Overlay && <Overlay key={index} />)}
        <ServiceWindows />
      </SheetFocusGuard>
    </SheetHost>
  );
}

/** Home's sub-tabs have routes of their own. */
const getCurrentPlace = () => (isOnHomeRoute() ? {name: Tabs.HOME} : Navigation.getCurrentRoute());

const styles = StyleSheet.create({layer: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'}});
