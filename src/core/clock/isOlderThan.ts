import {ONE_HOUR_IN_MS} from '../constants/time';

type Time = number | string | Date;

/** Whether more whole hours than these lie between two times. */
export function isOlderThan(earlier: Time | null | undefined, later: Time, hours: number) {
  if (earlier === null || earlier === undefined) return false;
  const passed = new Date(later).getTime() - new Date(earlier).getTime();
  return Math.trunc(passed / ONE_HOUR_IN_MS) > hours;
}
