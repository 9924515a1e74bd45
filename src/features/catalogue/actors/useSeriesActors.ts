import {useEffect} from 'react';

import {EMPTY_LIST} from '#/core/store/emptyList';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorActorsBySlug} from '#/state/catalogue/actorsSelectors';

import {getActorsBySlugs} from './getActorsBySlugs';

/** The actors of a series, read when they are missing. */
export function useSeriesActors(slugs: readonly string[] = EMPTY_LIST) {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(getActorsBySlugs({slugs: [...slugs]})), [dispatch, slugs]);
  return useAppSelector(state => selectorActorsBySlug(state, slugs));
}
