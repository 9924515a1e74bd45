import {useAppSelector} from '#/core/store/hooks';
import {
  selectorIsAllAppStartPermissionsRequested,
  selectorIsAllServicesInitialized,
  selectorIsMessagingSettled,
} from '#/state/app/appSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

/** What a screen reports by itself waits until there is a viewer, and every service can take it in. */
export const useIsAnalyticsReady = () =>
  useAppSelector(
    state =>
      selectorUser(state) !== null &&
      selectorIsAllServicesInitialized(state) &&
      selectorIsAllAppStartPermissionsRequested(state) &&
      selectorIsMessagingSettled(state),
  );
