import {toIsoSeconds} from '#/analytics/experiments/logExperimentAssigned';
import {getSeriesAnalyticsParams} from '#/analytics/seriesParameters';
import {AppConstants} from '#/core/constants/AppConstants';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type ExclusiveTeaserRelease} from '#/core/records/ExclusiveTeaserRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

type Named = Pick<SeriesRecord, 'videoId' | 'name' | 'originalName' | 'seriesType'>;

const describeSeries = (series: Named) => ({
  ...getSeriesAnalyticsParams(series),
  content_type: series.seriesType === AppConstants.AI_SERIES_TYPE ? 'AI' : 'LA',
});

/** Only the test group meets the teaser. */
export const getExclusiveTeaserEventParams = (
  series: Named,
  {releaseAt}: Pick<ExclusiveTeaserRelease, 'releaseAt'>,
) => ({...describeSeries(series), release_date: toIsoSeconds(releaseAt), ab_group: 'B'});

/** By the place from which the player was opened. */
const SOURCES: Partial<Record<string, string>> = {
  CustomIODeepLink: 'push',
  Banner: 'home_banner',
  'Continue Watching': 'continue_watching',
  continue_watching_tile: 'continue_watching',
  my_list_continue_watching: 'continue_watching',
  'Watch History': 'continue_watching',
};

export const getExclusiveContentOpenedParams = (
  series: Named,
  {chapterId}: Pick<EpisodeRecord, 'chapterId'>,
  place?: string,
) => ({
  ...describeSeries(series),
  episode_id: chapterId,
  source: SOURCES[place ?? ''] ?? 'series_page',
});
