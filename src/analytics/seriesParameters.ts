import {AppConstants} from '#/core/constants/AppConstants';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

type Series = Pick<SeriesRecord, 'seriesType'>;

/** The `is_live_action` of events about a series. */
export const getIsLiveActionAnalyticsParam = (series?: Series | null) =>
  series?.seriesType !== AppConstants.AI_SERIES_TYPE;

/** The `series_type` of events about a series. */
export const getSeriesTypeAnalyticsParam = (series?: Series | null) =>
  series?.seriesType === 'Movie' ? 'movie' : 'series';
