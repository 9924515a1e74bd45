import {type LaunchConditions} from '#/navigation/modals/LaunchModal';
import {
  selectorIsAllServicesInitialized,
  selectorIsNewSeriesQueueResolved,
  selectorIsPersonalCollectionLanding,
} from '#/state/app/appSelectors';
import {selectorIsAnyExternalModalOpen} from '#/state/app/modalsSelectors';

/** The viewer rests on Home. */
export const relaxedReadiness: LaunchConditions = {
  'the app has started': selectorIsAllServicesInitialized,
  'nothing is in front of Home': state => !selectorIsAnyExternalModalOpen(state),
};

export const fullReadiness: LaunchConditions = {
  ...relaxedReadiness,
  'the recent series are known': selectorIsNewSeriesQueueResolved,
  'onboarding has led to no collection': state => !selectorIsPersonalCollectionLanding(state),
};
