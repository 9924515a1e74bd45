import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {defineRequest} from '#/core/store/defineRequest';

/** Null: there is no such document. */
export const getSeriesByIdRequest = defineRequest<{seriesId: string}, SeriesRecord | null>(
  'series/fetchSeriesById',
  'language',
);

/** `refresh` reads cached series too. */
export const getSeriesByIdsListRequest = defineRequest<
  {seriesIds: string[]; refresh?: boolean},
  SeriesRecord[]
>('series/fetchSeriesByIdsList', 'language');

type FinishedSeries = Pick<SeriesRecord, 'videoId'>;

export const handleSeriesFinishedEventRequest = defineRequest<
  {userId: string; series: FinishedSeries; place?: string; data?: unknown},
  {series: FinishedSeries}
>('series/fetchSeriesFinishedNumber', 'user');

/** From what a campaign's name contains to the series that it opens. */
export type PhKeys = Record<string, string>;

export const getPhKeysRequest = defineRequest<Record<string, never>, PhKeys>('series/fetchPhKeys');
