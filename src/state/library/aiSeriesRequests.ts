import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type TopChartEntry} from '#/core/records/TopChart';
import {defineRequest} from '#/core/store/defineRequest';

export type AiSeriesResult = {
  series: SeriesRecord[];
  nextGenChart: TopChartEntry[];
  /** The day and the flow that the answer serves. */
  fetchKey: string;
};

export const getAiSeriesRequest = defineRequest<void, AiSeriesResult>('aiSeries/getAiSeries', 'language');
