import {type RootState} from '#/core/store/RootState';
import {isSeriesStackActive} from '#/navigation/isSeriesStackActive';
import {isOnHomeRoute} from '#/navigation/Navigation';
import {
  selectorIsAllServicesInitialized,
  selectorIsNewSeriesQueueResolved,
  selectorIsPersonalCollectionLanding,
  selectorIsSplashScreenHidden,
} from '#/state/app/appSelectors';
import {selectorIsAnyExternalModalOpen} from '#/state/app/modalsSelectors';
import {selectorOnboardingFinished} from '#/state/profile/userSelectors';

/** The viewer rests on Home and nothing else is in front. */
export const isRelaxedReady = (state: RootState) =>
  selectorIsSplashScreenHidden(state) &&
  selectorIsAllServicesInitialized(state) &&
  selectorOnboardingFinished(state) &&
  !selectorIsAnyExternalModalOpen(state) &&
  isOnHomeRoute() &&
  !isSeriesStackActive();

export const isFullyReady = (state: RootState) =>
  isRelaxedReady(state) &&
  selectorIsNewSeriesQueueResolved(state) &&
  !selectorIsPersonalCollectionLanding(state);
