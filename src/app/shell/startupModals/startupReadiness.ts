import {isSeriesStackActive} from '#/app/navigation/isSeriesStackActive';
import {isOnHomeRoute} from '#/app/navigation/Navigation';
import {
  selectorIsAllServicesInitialized,
  selectorIsNewSeriesQueueResolved,
  selectorIsPersonalCollectionLanding,
  selectorIsSplashScreenHidden,
} from '#/app/state/appSelectors';
import {selectorIsAnyExternalModalOpen} from '#/app/state/modalsSelectors';
import {type RootState} from '#/core/store/RootState';
import {selectorOnboardingFinished} from '#/profile/state/userSelectors';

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
