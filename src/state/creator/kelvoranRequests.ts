import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {defineRequest} from '#/core/store/defineRequest';

export const getKelvoranChannelSeriesRequest = defineRequest<
  void,
  {series: SeriesRecord[]; language: string}
>('kelvoran/getChannelSeries', 'language');
