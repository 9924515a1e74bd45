import {type RootState} from '#/core/store/RootState';
import {
  selectorIsAllServicesInitialized,
  selectorIsNewSeriesQueueResolved,
  selectorIsPersonalCollectionLanding,
} from '#/state/app/appSelectors';
import {selectorIsAnyExternalModalOpen} from '#/state/app/modalsSelectors';

/** The viewer rests on Home and nothing else is in front. */
export const isRelaxedReady = (state: RootState) =>
  selectorIsAllServicesInitialized(state) && !selectorIsAnyExternalModalOpen(state);

export const isFullyReady = (state: RootState) =>
  isRelaxedReady(state) &&
  selectorIsNewSeriesQueueResolved(state) &&
  !selectorIsPersonalCollectionLanding(state);
