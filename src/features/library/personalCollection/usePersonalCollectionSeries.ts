import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {getSeriesByIdsList} from '#/features/catalogue/series/getSeriesByIdsList';
import {withoutRemovedSeries} from '#/features/catalogue/series/withoutRemovedSeries';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorPersonalCollectionSeriesIds} from '#/state/profile/userSelectors';

import {isOffered} from '../recommendations/isOffered';

/** The series that a link has put together for the viewer, in their order. */
export function usePersonalCollectionSeries() {
  const dispatch = useAppDispatch();
  const ids = useAppSelector(selectorPersonalCollectionSeriesIds);
  const language = useAppSelector(selectorLanguage);
  const seriesById = useAppSelector(state => state.Series.seriesById);
  useEffect(() => {
    if (ids.length) void dispatch(getSeriesByIdsList({seriesIds: [...ids]}));
  }, [dispatch, ids, language]);
  return withoutRemovedSeries(ids.flatMap(id => seriesById[id] ?? [])).filter(isOffered);
}
