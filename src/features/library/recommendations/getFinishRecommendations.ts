import {
  getAiRecommendationsConfig,
  getRecommendedSeriesConfig,
} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type CurrentSeries} from '#/core/records/CurrentSeries';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {type RootState} from '#/core/store/RootState';
import {withoutRemovedSeries} from '#/features/catalogue/series/withoutRemovedSeries';
import {selectorFinishedSeriesIds} from '#/state/catalogue/seriesSelectors';
import {
  selectorAiExitSeries,
  selectorAiExitSeriesForId,
  selectorFinishRecommendedSeries,
} from '#/state/library/recommendedSeriesSelectors';

import {prependAiAndDedupe} from './prependAiAndDedupe';

export type FinishRecommendations = {
  recommendedSeries: readonly RecommendedSeries[];
  /** Of the AI service's picks among them, which come first. */
  aiSeriesIds: ReadonlySet<string>;
  /** The series for which they were chosen. */
  contextSeriesId: string;
};

/** What a viewer is offered who finishes a series or leaves it. Who watches a movie is offered movies. */
export function getFinishRecommendations(
  state: RootState,
  series: Pick<CurrentSeries, 'videoId' | 'seriesType'> | null,
): FinishRecommendations {
  const {maxRecommendationsCount} = getRecommendedSeriesConfig();
  const seen = new Set([series?.videoId, ...selectorFinishedSeriesIds(state)]);
  const isOffered = ({videoId, seriesType}: RecommendedSeries) =>
    !seen.has(videoId) && (series?.seriesType !== 'Movie' || seriesType === 'Movie');
  const choose = (list: readonly RecommendedSeries[]) =>
    withoutRemovedSeries(list).filter(isOffered).slice(0, maxRecommendationsCount);

  const picks = getAiRecommendationsConfig().enableExit ? choose(selectorAiExitSeries(state)) : [];
  const others = choose(selectorFinishRecommendedSeries(state));
  return {
    recommendedSeries: prependAiAndDedupe(picks, others).slice(0, maxRecommendationsCount),
    aiSeriesIds: new Set(picks.map(({videoId}) => videoId)),
    contextSeriesId: (picks.length > 0 && selectorAiExitSeriesForId(state)) || (series?.videoId ?? ''),
  };
}
