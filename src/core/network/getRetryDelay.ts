import {ONE_SECOND_IN_MS} from '../constants/time';

/** How long to wait after so many failures in a row: the first try is made at once. */
export const getRetryDelay = (failures: number) =>
  failures === 0 ? 0 : 2 * ONE_SECOND_IN_MS * 2 ** (failures - 1);
