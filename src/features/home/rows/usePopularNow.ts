import {useState} from 'react';
import {createSelector} from '@reduxjs/toolkit';

import {getAiRecommendationsConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {useAppSelector} from '#/core/store/hooks';
import {type CardSource} from '#/features/catalogue/cards/SeriesCard';
import {prependAiAndDedupe} from '#/features/library/recommendations/prependAiAndDedupe';
import {
  selectorAbcPopularNowPreReleaseSeriesId,
  selectorGoldExclusiveSeries,
} from '#/state/home/mainScreenSelectors';

import {selectPopularPicks} from '../recommendations/aiPicks';

/** The session's pre-release, of which the home document knows nothing. Only the experiment's variants choose one. */
const selectPreRelease = createSelector(
  selectorAbcPopularNowPreReleaseSeriesId,
  selectorGoldExclusiveSeries,
  (preReleaseId, gold) => gold.filter(({videoId}) => videoId === preReleaseId),
);

/** What leads the popular series: the viewer's own picks, then what the session shows early. */
export function usePopularNow(series: readonly CardSource[] | undefined, hasPreRelease: boolean) {
  const [hasAiSeries] = useState(() => getAiRecommendationsConfig().enableMainScreen);
  const aiItems = useAppSelector(selectPopularPicks);
  const preRelease = useAppSelector(selectPreRelease);
  const picks = hasAiSeries ? aiItems : [];
  const popular = series && prependAiAndDedupe<CardSource>(hasPreRelease ? preRelease : [], series);
  return {
    hasAiSeries,
    hasPicks: picks.length > 0,
    popular: picks.length > 0 ? prependAiAndDedupe<CardSource>(picks, popular) : popular,
  };
}
