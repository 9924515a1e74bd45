import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {clearAllTraces} from '#/analytics/spans/spans';
import {ECUSTOMER_IO_USER_ATTRIBUTES} from '#/core/constants/enumerations/ECUSTOMER_IO_USER_ATTRIBUTES';
import {getState} from '#/core/store/appStore';
import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';
import {messaging} from '#/platform/services';
import {selectorIsAllServicesInitialized, selectorIsCustomerIOIdentified} from '#/state/app/appSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

function report(isForeground: boolean) {
  const state = getState();
  if (!selectorIsAllServicesInitialized(state)) return;
  const name = isForeground ? 'app_goes_foreground' : 'app_goes_background';
  AnalyticsModule.getInstance().logEvent(name, {userId: selectorUser(state)?.userId});
  if (selectorIsCustomerIOIdentified(state))
    messaging.setProfileAttributes({[ECUSTOMER_IO_USER_ATTRIBUTES.FOREGROUND]: isForeground});
}

/** Tells when the viewer leaves the app and comes back. */
export function useForegroundReports() {
  useAppGoesBackground({
    inactiveCallback() {
      // Time in the background says nothing about the app's speed.
      clearAllTraces();
      report(false);
    },
    activeCallback: () => report(true),
  });
}
