import {type SeriesRecord} from '#/core/records/SeriesRecord';

type Dated = Partial<Pick<SeriesRecord, 'status' | 'releaseDate'>>;

/** The day as it is written, whatever hour or zone stands behind it. */
export function getReleaseDay({releaseDate}: Dated) {
  const day = /^\d{4}-\d{2}-\d{2}/.exec(releaseDate ?? '')?.[0];
  return day && !Number.isNaN(Date.parse(day)) ? day : undefined;
}

/** A published series without a day is out. */
export const isKelvoranSeriesReleased = (series: Dated, todayKey: string) =>
  series.status === 'prod' && (getReleaseDay(series) ?? '') <= todayKey;
