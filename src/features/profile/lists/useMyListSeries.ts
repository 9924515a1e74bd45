import {useEffect, useState} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {getSeriesByIdsList} from '#/features/catalogue/series/getSeriesByIdsList';
import {useMostLikedSeries} from '#/features/library/likes/useMostLikedSeries';
import {selectorSavedSeriesIds, selectorSavedSeriesWithRecommendations} from '#/state/library/savedSelectors';

/** The saved series, then the most liked ones. None while the saved ones are on their way. */
export function useMyListSeries() {
  const dispatch = useAppDispatch();
  const saved = useAppSelector(selectorSavedSeriesIds);
  const series = useAppSelector(selectorSavedSeriesWithRecommendations);
  const [readEntries, setReadEntries] = useState<typeof saved>();
  useMostLikedSeries();

  useEffect(() => {
    if (saved.length === 0) return;
    void dispatch(getSeriesByIdsList({seriesIds: saved.map(({id}) => id)})).then(() => setReadEntries(saved));
  }, [dispatch, saved]);

  // Once there is a row, what joins it needn't hide it.
  const isLoading = saved.length > 0 && readEntries === undefined && !series.some(({addedAt}) => addedAt);
  return isLoading ? undefined : series;
}
