/*
 * Boils the state of several modals and messages down to one boolean: whether the player is free
 * of them. Each selector in the list is asked in turn, and the first that answers true settles it.
 */
import {selectorIsAnyGlobalModalOpen, selectorIsAnyPlayerModalOpen} from '#/app/state/modalsSelectors';
import {
  selectorIsEngagementModalVisible,
  selectorIsInAppMessageVisible,
  selectorIsUpdatedPoliciesModalVisible,
} from '#/app/state/appSelectors';
import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {
  selectorIsFinishRecommendedSeriesModalVisible,
  selectorIsRecommendedSeriesModalVisible,
} from '#/library/state/recommendedSeriesSelectors';

import {selectorIsEpisodesModalOpen} from '../state/playerSelectors';

/** The episodes sheet leaves enough of the player to be seen. */
const selectIsPlayerModalInTheWay = (state: RootState) =>
  selectorIsAnyPlayerModalOpen(state) && !selectorIsEpisodesModalOpen(state);

/**
 * Each entry takes the whole root state and answers yes or no, so another cover needs no more than
 * another entry. The first excuses player modals while the episodes sheet is open; the other
 * entries still count then.
 */
const covers = [
  selectIsPlayerModalInTheWay,
  selectorIsAnyGlobalModalOpen,
  selectorIsEngagementModalVisible,
  selectorIsRecommendedSeriesModalVisible,
  selectorIsFinishRecommendedSeriesModalVisible,
  selectorIsInAppMessageVisible,
  selectorIsUpdatedPoliciesModalVisible,
];

/** Nothing covers the player, so that it may explain itself. */
export const useIsPlayerClearOfModals = () =>
  useAppSelector(state => !covers.some(isCovering => isCovering(state)));
