import {twoDigits} from '#/ui/timers/twoDigits';

export function formatLocalDate(time: number) {
  const date = new Date(time);
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

export function formatLocalTime(time: number) {
  const date = new Date(time);
  return `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
}

/** Null when there is no such day or time. */
export function parseLocalTime(date: string, time: string) {
  const parsed = new Date(`${date.trim()}T${time.trim()}`).getTime();
  const isReal =
    !Number.isNaN(parsed) &&
    formatLocalDate(parsed) === date.trim() &&
    formatLocalTime(parsed) === time.trim();
  return isReal ? parsed : null;
}
