import {createSelector} from '@reduxjs/toolkit';

import {type RootState} from '#/core/store/RootState';

export const selectorAllActors = (state: RootState) => state.Actors.actors;

/** In the order of their ids. */
export const selectorActorsBySlug = createSelector(
  selectorAllActors,
  (_: RootState, slugs: readonly string[]) => slugs,
  (actors, slugs) =>
    actors
      .filter(({actorSlug}) => slugs.includes(actorSlug))
      .sort((one, other) => (one.actorId < other.actorId ? -1 : 1)),
);
