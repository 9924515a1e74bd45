import {useEffect, useRef} from 'react';

import {dropServerClock, getServerClockNow} from '#/core/clock/serverClock';
import {ONE_MINUTE_IN_MS} from '#/core/constants/time';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';
import {clock} from '#/platform/clock/clock';
import {selectorServerTimeFetchedAt, selectorServerTimeStamp} from '#/state/rewards/rewardsSelectors';

import {getServerTimeStamp} from './getServerTimeStamp';

const LONG_ABSENCE = ONE_MINUTE_IN_MS;
const STALE_AFTER = 10 * ONE_MINUTE_IN_MS;

const untilMidnight = (now: number) => new Date(now).setHours(24, 0, 0, 0) - now;

/** Asks for the server's time when a new day begins, and when the viewer comes back after a while. */
export function useWaitUntilMidnight() {
  const dispatch = useAppDispatch();
  const serverTime = useAppSelector(selectorServerTimeStamp);
  const fetchedAt = useAppSelector(selectorServerTimeFetchedAt);
  const leftAt = useRef(0);

  // Every answer, a failure too, brings a new time and with it the next wait.
  useEffect(
    () =>
      clock.after(
        untilMidnight(getServerClockNow(serverTime, fetchedAt)),
        () => void dispatch(getServerTimeStamp({})),
      ),
    [dispatch, fetchedAt, serverTime],
  );

  useAppGoesBackground({
    inactiveCallback() {
      leftAt.current = clock.now();
    },
    activeCallback() {
      const now = clock.now();
      if (now - leftAt.current < LONG_ABSENCE && now - (serverTime ?? 0) < STALE_AFTER) return;
      // A phone that slept has not counted that time.
      dropServerClock();
      void dispatch(getServerTimeStamp({}));
    },
  });
}
