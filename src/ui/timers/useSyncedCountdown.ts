import {useEffect, useState} from 'react';

import {calculateTimeDifference, ONE_SECOND_IN_MS} from '#/core/constants/time';
import {clock, type CancelTimer} from '#/platform/clock/clock';

import {twoDigits} from './twoDigits';

type Countdown = {hours: number; minutes: number; seconds: number; isEnded: boolean};
type SharedCountdown = {
  value: Countdown;
  subscribers: Set<(value: Countdown) => void>;
  cancelTick?: CancelTimer;
};
type Options = {
  /** The end in epoch milliseconds; none or 0 counts nothing. */
  timestamp?: number;
  onCountdownEnd?: () => void;
  shouldInit?: boolean;
  /** Keeps the digits as they are. */
  paused?: boolean;
};

const ZERO: Countdown = {hours: 0, minutes: 0, seconds: 0, isEnded: false};
const countdowns = new Map<number, SharedCountdown>();

/** Counts whole seconds to an end time. All that count change their digits at the same instant. */
export function useSyncedCountdown({timestamp, onCountdownEnd, shouldInit = true, paused = false}: Options) {
  const endTime = shouldInit && timestamp ? timestamp : undefined;
  const [countdown, setCountdown] = useState(() => (endTime ? countDownTo(endTime) : ZERO));
  useEffect(() => (endTime && !paused ? subscribe(endTime, setCountdown) : undefined), [endTime, paused]);

  const {hours, minutes, seconds, isEnded} = endTime ? countdown : ZERO;
  useEffect(() => {
    if (isEnded) onCountdownEnd?.();
  }, [isEnded, onCountdownEnd]);

  const formattedHours = twoDigits(hours);
  const formattedMinutes = twoDigits(minutes);
  const formattedSeconds = twoDigits(seconds);
  return {
    hours,
    minutes,
    seconds,
    formattedHours,
    formattedMinutes,
    formattedSeconds,
    formattedTime: `${formattedHours}:${formattedMinutes}:${formattedSeconds}`,
    formattedTimeWithoutHours: `${formattedMinutes}:${formattedSeconds}`,
    isCountdownEnded: isEnded,
  };
}

function countDownTo(endTime: number): Countdown {
  const left = calculateTimeDifference({timestampA: clock.now(), timestampB: endTime});
  if (!left) return {...ZERO, isEnded: true};
  return {
    hours: left.calculatedHours,
    minutes: left.calculatedMinutes,
    seconds: left.calculatedSeconds,
    isEnded: false,
  };
}

function subscribe(endTime: number, listener: (value: Countdown) => void) {
  const countdown = countdowns.get(endTime) ?? {value: countDownTo(endTime), subscribers: new Set()};
  countdowns.set(endTime, countdown);
  countdown.subscribers.add(listener);
  listener(countdown.value);
  if (!countdown.cancelTick) scheduleTick(endTime, countdown);
  return () => {
    countdown.subscribers.delete(listener);
    if (countdown.subscribers.size > 0) return;
    countdown.cancelTick?.();
    countdowns.delete(endTime);
  };
}

function scheduleTick(endTime: number, countdown: SharedCountdown) {
  countdown.cancelTick = undefined;
  if (countdown.value.isEnded) return;
  countdown.cancelTick = clock.after(ONE_SECOND_IN_MS - (clock.now() % ONE_SECOND_IN_MS), () => {
    countdown.value = countDownTo(endTime);
    for (const listener of countdown.subscribers) listener(countdown.value);
    scheduleTick(endTime, countdown);
  });
}
