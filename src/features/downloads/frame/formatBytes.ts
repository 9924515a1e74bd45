/**
 * Turns byte counts into MB or GB text with binary units; speeds below a tenth of a megabyte
 * become KB/s.
 */
const KILOBYTE = 2 ** 10;
const MEGABYTE = 2 ** 20;
const GIGABYTE = 2 ** 30;

export const formatBytes = (bytes: number) =>
  bytes >= GIGABYTE ? `${(bytes / GIGABYTE).toFixed(2)} GB` : `${(bytes / MEGABYTE).toFixed(1)} MB`;

/** Of bytes in a second. */
export const formatSpeed = (speed: number) =>
  speed >= MEGABYTE / 10 ? `${formatBytes(speed)}/s` : `${Math.round(speed / KILOBYTE)} KB/s`;
