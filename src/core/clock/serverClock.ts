import {clock} from '#/platform/clock/clock';

type Anchor = {serverTime: number; monotonicAt: number};

let anchor: Anchor | undefined;

/** From now on the server's time follows the time that really passes, whatever the device's date says. */
export function anchorServerClock(serverTime: number) {
  anchor = {serverTime, monotonicAt: clock.monotonicNow()};
}

export function dropServerClock() {
  anchor = undefined;
}

export const isServerClockAnchored = () => anchor !== undefined;

/**
 * The server's time. It takes what `selectorServerTimeStamp` and `selectorServerTimeFetchedAt` give: until
 * this run has asked the server, the last known difference corrects the device's clock.
 */
export function getServerClockNow(serverTimeStamp: number | null, serverTimeFetchedAt: number | null) {
  if (anchor) return anchor.serverTime + clock.monotonicNow() - anchor.monotonicAt;
  if (serverTimeStamp === null || serverTimeFetchedAt === null) return clock.now();
  return clock.now() + serverTimeStamp - serverTimeFetchedAt;
}
