import {useAppSelector} from '#/core/store/hooks';
import {
  selectorIsAllAppStartPermissionsRequested,
  selectorIsAllServicesInitialized,
  selectorIsMessagingSettled,
} from '#/state/app/appSelectors';

/** What a screen reports by itself waits until every service can take it in. */
export const useIsAnalyticsReady = () =>
  useAppSelector(
    state =>
      selectorIsAllServicesInitialized(state) &&
      selectorIsAllAppStartPermissionsRequested(state) &&
      selectorIsMessagingSettled(state),
  );
