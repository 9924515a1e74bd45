import {
  selectorIsAllAppStartPermissionsRequested,
  selectorIsAllServicesInitialized,
  selectorIsCustomerIOAllowedToInit,
  selectorIsCustomerIOInit,
} from '#/app/state/appSelectors';
import {useAppSelector} from '#/core/store/hooks';

/** What a screen reports by itself waits until every service can take it in. */
export const useIsAnalyticsReady = () =>
  useAppSelector(
    state =>
      selectorIsAllServicesInitialized(state) &&
      selectorIsAllAppStartPermissionsRequested(state) &&
      (selectorIsCustomerIOInit(state) || !selectorIsCustomerIOAllowedToInit(state)),
  );
