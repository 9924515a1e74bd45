import {useGetRecommendedSeries} from '#/features/library/recommendations/useGetRecommendedSeries';

import {RecommendationSheets} from './sheets/RecommendationSheets';
import {useExclusiveContentOpened} from './teaser/useExclusiveContentOpened';
import {useExclusiveTeaserReleaseTimer} from './teaser/useExclusiveTeaserReleaseTimer';

/** Prepares what follows a series while it plays, and shows what needs no screen of its own. */
export function Behaviours() {
  useExclusiveTeaserReleaseTimer();
  useExclusiveContentOpened();
  useGetRecommendedSeries();
  return <RecommendationSheets />;
}
