import {clock} from '#/platform/clock/clock';

type StoredTime = {seconds: number} | number | string | null | undefined;

/** A stored time as something that `new Date` takes: database timestamps come to whole seconds, nothing is now. */
export function normalizeTime(time: StoredTime): Date | number | string {
  if (!time) return new Date(clock.now());
  return typeof time === 'object' ? new Date(time.seconds * 1000) : time;
}
