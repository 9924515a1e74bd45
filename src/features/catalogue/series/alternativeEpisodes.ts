import {isAlternativeSeriesEpisodesEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type RootState} from '#/core/store/RootState';
import {selectorCurrentSeries} from '#/state/catalogue/seriesSelectors';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';

/** A viewer keeps the set of episodes that they began with; configuration decides for everybody else. */
export function selectorIsShouldShowAlternativeEpisodes(state: RootState, videoId: string) {
  const entry = selectorWatchHistoryById(state, videoId);
  // Without `finished` the entry only tells of episodes, not of the series.
  const isBegun = entry?.finished !== undefined;
  const current = selectorCurrentSeries(state);
  const opened = current?.videoId === videoId ? current.isAlternative : undefined;
  return entry?.isAlternative ?? opened ?? (!isBegun && isAlternativeSeriesEpisodesEnabled(videoId));
}
