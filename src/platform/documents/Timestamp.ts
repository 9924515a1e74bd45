/** A point in time as the database stores it. A plain record, so that the store can hold it. */
export type Timestamp = {seconds: number; nanoseconds: number};

export const isTimestamp = (value: Record<string, unknown>): value is Timestamp =>
  typeof value.seconds === 'number' &&
  typeof value.nanoseconds === 'number' &&
  Object.keys(value).length === 2;

export const timestampFromMillis = (milliseconds: number): Timestamp => {
  const seconds = Math.floor(milliseconds / 1000);
  return {seconds, nanoseconds: Math.round((milliseconds - seconds * 1000) * 1e6)};
};
