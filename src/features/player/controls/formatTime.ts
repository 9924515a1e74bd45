import {twoDigits} from '#/ui/timers/twoDigits';

/** Seconds as minutes and seconds. */
export const formatTime = (seconds: number) => `${Math.floor(seconds / 60)}:${twoDigits(seconds % 60)}`;
