import {random} from '#/platform/random/random';

/** A whole number between the two, both included. */
export const getRandomNumberWithRange = (min: number, max: number) =>
  Math.floor(random() * (max - min + 1) + min);
