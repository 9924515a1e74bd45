const KILOBYTE = 2 ** 10;
const MEGABYTE = 2 ** 20;
const GIGABYTE = 2 ** 30;

/** As all download screens tell sizes. */
export const formatBytes = (bytes: number) =>
  bytes >= GIGABYTE ? `${(bytes / GIGABYTE).toFixed(2)}GB` : `${(bytes / MEGABYTE).toFixed(2)}MB`;

/** On a series' row there is room for one decimal less, and for a space. */
export const formatSeriesSize = (bytes: number) =>
  bytes >= GIGABYTE ? `${(bytes / GIGABYTE).toFixed(2)} GB` : `${(bytes / MEGABYTE).toFixed(1)} MB`;

/** Of bytes in a second. */
export const formatSpeed = (speed: number) =>
  speed >= MEGABYTE / 10 ? `${formatSeriesSize(speed)}/s` : `${Math.round(speed / KILOBYTE)} KB/s`;
