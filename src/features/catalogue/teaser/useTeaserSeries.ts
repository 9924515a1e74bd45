import {useEffect, useState} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';

import {getSeriesById} from '../series/getSeriesById';

/** The record of a series that may not be cached. What was shown once stays, although the cache let it go. */
export function useTeaserSeries(seriesId: string | null) {
  const dispatch = useAppDispatch();
  const cached = useAppSelector(state => (seriesId ? selectorSeriesById(state, seriesId) : undefined));
  const [last, setLast] = useState(cached);
  if (cached && cached !== last) setLast(cached);
  const isMissing = seriesId !== null && !cached;
  useEffect(() => {
    if (isMissing) void dispatch(getSeriesById({seriesId}));
  }, [dispatch, isMissing, seriesId]);
  return cached ?? (last?.videoId === seriesId ? last : undefined);
}
