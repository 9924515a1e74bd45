import {isPushConsentOptimizationEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {useAppSelector} from '#/core/store/hooks';
import {selectorIsRemoteConfigInit, selectorNotificationPermission} from '#/state/app/appSelectors';

/** Whether the app goes further than usual to win the viewer's consent to notifications, and still has to. */
export function usePushConsentOptimization() {
  const isFeatureEnabled = useAppSelector(
    state => selectorIsRemoteConfigInit(state) && isPushConsentOptimizationEnabled(),
  );
  const isPushGranted = useAppSelector(selectorNotificationPermission) === 'granted';
  return {isFeatureEnabled, isPushGranted, shouldRun: isFeatureEnabled && !isPushGranted};
}
