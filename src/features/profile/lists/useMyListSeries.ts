import {useEffect, useState} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {getSeriesByIdsList} from '#/features/catalogue/series/getSeriesByIdsList';
import {getMostLikedSeries} from '#/features/library/likes/getMostLikedSeries';
import {
  selectorMostLikedSeriesIds,
  selectorSavedSeriesIds,
  selectorSavedSeriesWithRecommendations,
} from '#/state/library/savedSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

/** The saved series, then the most liked ones. None while the saved ones are on their way. */
export function useMyListSeries() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectorUser)?.userId;
  const saved = useAppSelector(selectorSavedSeriesIds);
  const mostLikedIds = useAppSelector(selectorMostLikedSeriesIds);
  const series = useAppSelector(selectorSavedSeriesWithRecommendations);
  const [readEntries, setReadEntries] = useState<typeof saved>();

  useEffect(() => {
    if (saved.length === 0) return;
    void dispatch(getSeriesByIdsList({seriesIds: saved.map(({id}) => id)})).then(() => setReadEntries(saved));
  }, [dispatch, saved]);

  useEffect(() => {
    if (!userId) return;
    if (mostLikedIds.length > 0) void dispatch(getSeriesByIdsList({seriesIds: [...mostLikedIds]}));
    else void dispatch(getMostLikedSeries());
  }, [dispatch, mostLikedIds, userId]);

  // Once there is a row, what joins it needn't hide it.
  const isLoading = saved.length > 0 && readEntries === undefined && !series.some(({addedAt}) => addedAt);
  return isLoading ? undefined : series;
}
