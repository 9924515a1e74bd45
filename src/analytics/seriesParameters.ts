import {AppConstants} from '#/core/constants/AppConstants';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

type Series = Pick<SeriesRecord, 'seriesType'>;

/** The `is_live_action` of events about a series. */
export const getIsLiveActionAnalyticsParam = (series?: Series | null) =>
  series?.seriesType !== AppConstants.AI_SERIES_TYPE;

/** The `series_type` of events about a series. */
export const getSeriesTypeAnalyticsParam = (series?: Series | null) =>
  series?.seriesType === 'Movie' ? 'movie' : 'series';

type Named = Pick<SeriesRecord, 'videoId' | 'originalName' | 'name'>;

/** Which series an event is about. It has the same name in every language. */
export const getSeriesAnalyticsParams = ({videoId, originalName, name}: Named) => ({
  series_id: videoId,
  series_name: originalName || name,
});
