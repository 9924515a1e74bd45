import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getState} from '#/core/store/appStore';
import {selectorIsShouldShowAlternativeEpisodes} from '#/features/catalogue/series/alternativeEpisodes';
import {selectorFinishedEpisodesBySeriesId} from '#/state/library/watchHistorySelectors';

import {describeEpisode} from '../events/describeEpisode';

/** How much of the series the viewer has seen when they leave it. */
function countEpisodes(series: SeriesRecord, position: number) {
  const state = getState();
  const known = selectorIsShouldShowAlternativeEpisodes(state, series.videoId)
    ? series.totalAlternativeEpisodes
    : series.totalEpisodes;
  const total = Math.max(known ?? 0, position);
  const finished = new Set(selectorFinishedEpisodesBySeriesId(state, series.videoId));
  return {total, finished: [...finished].filter(episode => episode > 0 && episode <= total).length};
}

export function logSeriesClosed(series: SeriesRecord, video: EpisodeRecord) {
  const {total, finished} = countEpisodes(series, video.position);
  AnalyticsModule.getInstance().logEvent('series_closed', {
    ...describeEpisode(series, video),
    series_name: series.name,
    place: 'Player_Header',
    episodes_total: String(total),
    episodes_finished: String(finished),
  });
}
