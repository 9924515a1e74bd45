import {useEffect, useState} from 'react';

import {ONE_MINUTE_IN_MS, ONE_SECOND_IN_MS} from '#/core/constants/time';
import {useIsAppActive} from '#/platform/appState/useIsAppActive';
import {clock} from '#/platform/clock/clock';

import {twoDigits} from './twoDigits';

type Options = {
  /** The end in epoch milliseconds; none or 0 counts nothing. */
  timestamp?: number;
  /** Another function starts the countdown anew. */
  onCountdownEnd?: () => void;
  shouldInit?: boolean;
};

const TICK = 100;

/** Counts down with hundredths of a second. It rests in the background and catches up on return. */
export function useCountdownTimerMilliseconds({timestamp, onCountdownEnd, shouldInit = true}: Options) {
  const isActive = useIsAppActive();
  const endTime = shouldInit && isActive && timestamp ? timestamp : undefined;
  const [counted, setCounted] = useState<{endTime?: number; left: number}>({left: 0});

  useEffect(() => {
    if (!endTime) return;
    function tick() {
      const left = Math.max(0, Math.floor(endTime! - clock.now()));
      setCounted({endTime, left});
      if (left > 0) return;
      stop();
      onCountdownEnd?.();
    }
    const stop = clock.every(TICK, tick);
    tick();
    return stop;
  }, [endTime, onCountdownEnd]);

  const {left} = counted;
  const isCalculatingTimeLeft = !endTime || counted.endTime !== endTime;
  const minutes = Math.floor(left / ONE_MINUTE_IN_MS);
  const seconds = Math.floor((left % ONE_MINUTE_IN_MS) / ONE_SECOND_IN_MS);
  const milliseconds = left % ONE_SECOND_IN_MS;
  const formattedMinutes = twoDigits(minutes);
  const formattedSeconds = twoDigits(seconds);
  const formattedMilliseconds = twoDigits(Math.floor(milliseconds / 10));
  return {
    minutes,
    seconds,
    milliseconds,
    formattedMinutes,
    formattedSeconds,
    formattedMilliseconds,
    formattedTime: `${formattedMinutes}:${formattedSeconds}.${formattedMilliseconds}`,
    isCalculatingTimeLeft,
    isCountdownEnded: !isCalculatingTimeLeft && left === 0,
  };
}
