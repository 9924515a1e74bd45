import {number, or, type Shape} from '../documents/Shape';
import {type SectionItem} from './SectionItem';
import {seriesCopyShape, type SeriesLocalizations} from './SeriesRecord';

/** A document of `topCharts/{period}/data` or of the next-generation chart. */
export type TopChartEntry = Omit<SectionItem, 'type' | 'isAiRecommended'> & {
  localization?: SeriesLocalizations;
};

export type TopChartByPeriod = {
  weekly: TopChartEntry[];
  monthly: TopChartEntry[];
  yearly: TopChartEntry[];
};

export const topChartShape: Shape<TopChartEntry> = {...seriesCopyShape, order: or(number, 0)};
