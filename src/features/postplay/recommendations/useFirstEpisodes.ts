import {useEffect, useState} from 'react';

import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {useAppDispatch} from '#/core/store/hooks';
import {getPostPlayFirstEpisodes} from '#/features/library/recommendations/getPostPlayFirstEpisodes';
import {type FirstEpisodes} from '#/state/library/recommendedSeriesRequests';

/** What each of the series begins with; until it is there, none. */
export function useFirstEpisodes(series: readonly RecommendedSeries[], held?: FirstEpisodes) {
  const dispatch = useAppDispatch();
  const [read, setRead] = useState<FirstEpisodes>({});
  const isMissing = !held && series.length > 0;
  useEffect(() => {
    if (!isMissing) return undefined;
    let isGone = false;
    const asked = series.map(({videoId, episodeToPlay}) => ({videoId, episodeToPlay}));
    void dispatch(getPostPlayFirstEpisodes(asked)).then(end => {
      if (!isGone && getPostPlayFirstEpisodes.fulfilled.match(end)) setRead(end.payload);
    });
    return () => {
      isGone = true;
    };
  }, [dispatch, isMissing, series]);
  return held ?? read;
}
