import {twoDigits} from '#/ui/timers/twoDigits';

const HOUR = 3600;

/** "1:05"; with hours as soon as the film they belong to has any. */
export function formatSeconds(seconds: number, reference = 0) {
  if (!Number.isFinite(seconds) || seconds < 0) return '0:00';
  const hours = Math.floor(seconds / HOUR);
  const minutes = Math.floor((seconds % HOUR) / 60);
  const rest = twoDigits(Math.floor(seconds % 60));
  const isLong = hours > 0 || (Number.isFinite(reference) && reference >= HOUR);
  return isLong ? `${hours}:${twoDigits(minutes)}:${rest}` : `${minutes}:${rest}`;
}
