import {useEffect, useState} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {selectorMyListMergedSeries, selectorSavedSeriesFetching} from '#/state/library/savedSelectors';

import {useSavedSeriesPages} from '../useSavedSeriesPages';

/** What is chosen on My List. All of it means the pages, too, that nobody has scrolled to. */
export function useSeriesSelection() {
  const series = useAppSelector(selectorMyListMergedSeries);
  const isFetching = useAppSelector(selectorSavedSeriesFetching);
  const fetchNextPage = useSavedSeriesPages();
  const [chosen, setChosen] = useState<readonly string[] | 'all'>([]);
  const ids = series.map(({videoId}) => videoId);
  // Another device may have taken one off meanwhile.
  const selection = chosen === 'all' ? ids : chosen.filter(id => ids.includes(id));
  const areAllSelected = selection.length === ids.length;

  const isAllWanted = chosen === 'all';
  useEffect(() => {
    if (isAllWanted && !isFetching) fetchNextPage();
  }, [fetchNextPage, isAllWanted, isFetching]);

  return {
    series,
    selection,
    areAllSelected,
    fetchNextPage,
    toggle: (id: string) =>
      setChosen(selection.includes(id) ? selection.filter(other => other !== id) : [...selection, id]),
    toggleAll: () => setChosen(areAllSelected ? [] : 'all'),
    clear: () => setChosen([]),
  };
}
