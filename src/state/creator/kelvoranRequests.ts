import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {defineRequest} from '#/core/store/defineRequest';

/** The series in the app's language of the time. */
export type KelvoranChannel = {series: SeriesRecord[]; language: string};

export const getKelvoranChannelSeriesRequest = defineRequest<void, KelvoranChannel>(
  'kelvoran/getChannelSeries',
  'language',
);
