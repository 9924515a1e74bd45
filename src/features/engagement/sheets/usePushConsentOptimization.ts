import {isPushConsentOptimizationEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {useAppSelector} from '#/core/store/hooks';
import {selectorIsRemoteConfigInit, selectorNotificationPermission} from '#/state/app/appSelectors';

type Facts = {
  isRemoteConfigInit: boolean;
  isFeatureFlagEnabled: boolean;
  notificationPermission: string | null;
};

export function computePushConsentGate({
  isRemoteConfigInit,
  isFeatureFlagEnabled,
  notificationPermission,
}: Facts) {
  const isFeatureEnabled = isRemoteConfigInit && isFeatureFlagEnabled;
  const isPushGranted = notificationPermission === 'granted';
  return {isFeatureEnabled, isPushGranted, shouldRun: isFeatureEnabled && !isPushGranted};
}

/** Whether the app goes further than usual to win the viewer's consent to notifications. */
export function usePushConsentOptimization() {
  // Read with the store: the flag is another one once the configuration is there.
  const isFeatureFlagEnabled = useAppSelector(
    state => selectorIsRemoteConfigInit(state) && isPushConsentOptimizationEnabled(),
  );
  const isRemoteConfigInit = useAppSelector(selectorIsRemoteConfigInit);
  const notificationPermission = useAppSelector(selectorNotificationPermission);
  return computePushConsentGate({isRemoteConfigInit, isFeatureFlagEnabled, notificationPermission});
}
