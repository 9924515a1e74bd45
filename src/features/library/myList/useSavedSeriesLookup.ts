import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorSavedSeriesTotalCount} from '#/state/library/savedSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {getSavedSeriesById} from './getSavedSeriesById';

/** Lets the store know of an opened series whether it is saved, also beyond the pages of My List read so far. */
export function useSavedSeriesLookup(id: string) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectorUser)?.userId;
  // The first page takes the place of what was found before it.
  const isFirstPageRead = useAppSelector(selectorSavedSeriesTotalCount) !== null;

  useEffect(() => {
    if (userId && isFirstPageRead) void dispatch(getSavedSeriesById({userId, id}));
  }, [dispatch, id, isFirstPageRead, userId]);
}
