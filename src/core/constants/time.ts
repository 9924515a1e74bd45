import {clock} from '#/platform/clock/clock';

export const ONE_SECOND_IN_MS = 1000;
export const ONE_MINUTE_IN_MS = 60 * ONE_SECOND_IN_MS;
export const ONE_HOUR_IN_MS = 60 * ONE_MINUTE_IN_MS;
export const ONE_DAY_IN_MS = 24 * ONE_HOUR_IN_MS;

/** For `isOlderThan`, which asks for more whole hours than this: 168 of them are seven days. */
export const SEVEN_DAYS_IN_HOURS = 167;

type CountdownDuration = {hours: number; minutes: number; seconds: number};

type TimeDifference = {calculatedHours: number; calculatedMinutes: number; calculatedSeconds: number};

/** The day by UTC: it changes on every device at once. */
export const getToday = (instant?: number | string | null) =>
  new Date(instant || clock.now()).toISOString().slice(0, 10);

/** The day by the viewer's own midnight. */
export function getLocalDayKey(instant: number | string | Date | null = clock.now()) {
  const date = new Date(instant ?? 0);
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

export const timerToMs = ({hours, minutes, seconds}: CountdownDuration) =>
  hours * ONE_HOUR_IN_MS + minutes * ONE_MINUTE_IN_MS + seconds * ONE_SECOND_IN_MS;

/** The time left from A to B; nothing once B has come. */
export function calculateTimeDifference({
  timestampA,
  timestampB,
  onNegativeDifferenceCalculated,
}: {
  timestampA: number | string;
  timestampB: number | string;
  onNegativeDifferenceCalculated?: () => void;
}): TimeDifference | undefined {
  const left = new Date(timestampB).getTime() - new Date(timestampA).getTime();
  if (left <= 0) {
    onNegativeDifferenceCalculated?.();
    return undefined;
  }
  return {
    calculatedHours: Math.floor(left / ONE_HOUR_IN_MS),
    calculatedMinutes: Math.floor((left % ONE_HOUR_IN_MS) / ONE_MINUTE_IN_MS),
    calculatedSeconds: Math.floor((left % ONE_MINUTE_IN_MS) / ONE_SECOND_IN_MS),
  };
}
