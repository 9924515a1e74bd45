import {clock, type CancelTimer} from '#/platform/clock/clock';
import {externalRoute, type ExternalRouteSnapshot} from '#/platform/externalRoute/externalRoute';

const ROUTE_LOSS_CONFIRM_MS = 1_500;
/** Routes flicker while the device rearranges them. */
const TRANSIENT_ROUTE_CHANGE_REASONS: (number | undefined)[] = [undefined, 3, 8];

/** Tells when a television comes and when it is really gone. */
export function watchExternalRoute(onChange: (hasRoute: boolean) => void) {
  let hasRoute = false;
  let cancelConfirmation: CancelTimer | undefined;

  function settle(isThere: boolean) {
    cancelConfirmation?.();
    cancelConfirmation = undefined;
    if (isThere === hasRoute) return;
    hasRoute = isThere;
    onChange(isThere);
  }
  async function confirmLoss() {
    const {hasExternalVideoRoute} = await externalRoute.getSnapshot();
    // Nothing else was told meanwhile.
    if (cancelConfirmation) settle(hasExternalVideoRoute);
  }
  function follow({hasExternalVideoRoute, routeChangeReason}: ExternalRouteSnapshot) {
    if (hasExternalVideoRoute || !TRANSIENT_ROUTE_CHANGE_REASONS.includes(routeChangeReason))
      settle(hasExternalVideoRoute);
    else if (hasRoute) cancelConfirmation ??= clock.after(ROUTE_LOSS_CONFIRM_MS, () => void confirmLoss());
  }

  const unsubscribe = externalRoute.subscribe(follow);
  let isWatching = true;
  void externalRoute.getSnapshot().then(snapshot => isWatching && follow(snapshot));
  return () => {
    isWatching = false;
    unsubscribe();
    cancelConfirmation?.();
    cancelConfirmation = undefined;
  };
}
