import {useState} from 'react';

import {useAppStore} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {selectorHomeScreenUpdatedAt} from '#/state/home/mainScreenSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {type PageRequest, usePageRequest} from './usePageRequest';

export type PagedList<Cursor> = {
  name: string;
  /** Where the next page starts: null for the first one; undefined while a page is read and after the last. */
  selectCursor: (state: RootState) => Cursor | null | undefined;
  request: (cursor: Cursor | null) => PageRequest;
};

/** Loads a list's first page by itself. Gives the function that wants the next one, for the list's end. */
export function usePagedList<Cursor>({name, selectCursor, request}: PagedList<Cursor>) {
  const store = useAppStore();
  const [wanted, setWanted] = useState<string | null>(null);

  function selectNext(state: RootState) {
    const cursor = selectCursor(state);
    if (cursor === undefined) return null;
    const belongsTo = [
      selectorLanguage(state),
      selectorUser(state)?.userId,
      selectorHomeScreenUpdatedAt(state),
    ];
    return JSON.stringify([name, ...belongsTo, cursor]);
  }

  usePageRequest(
    state => {
      const next = selectNext(state);
      return next === wanted || selectCursor(state) === null ? next : null;
    },
    () => request(selectCursor(store.getState()) ?? null),
  );

  return function fetchNextPage() {
    const next = selectNext(store.getState());
    if (next) setWanted(next);
  };
}
