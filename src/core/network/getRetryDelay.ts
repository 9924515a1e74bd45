import {ONE_SECOND_IN_MS} from '../constants/time';

const SHORTEST = 2 * ONE_SECOND_IN_MS;
const LONGEST = 30 * ONE_SECOND_IN_MS;

/** How long to wait after so many failures in a row: the first try is made at once. */
export const getRetryDelay = (failures: number) =>
  failures === 0 ? 0 : Math.min(LONGEST, SHORTEST * 2 ** (failures - 1));
