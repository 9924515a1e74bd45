import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {
  selectorIsEngagementModalVisible,
  selectorIsInAppMessageVisible,
  selectorIsUpdatedPoliciesModalVisible,
} from '#/state/app/appSelectors';
import {selectorIsAnyGlobalModalOpen, selectorIsAnyPlayerModalOpen} from '#/state/app/modalsSelectors';
import {
  selectorIsFinishRecommendedSeriesModalVisible,
  selectorIsRecommendedSeriesModalVisible,
} from '#/state/library/recommendedSeriesSelectors';
import {selectorIsEpisodesModalOpen} from '#/state/playback/playerSelectors';

/** The episodes sheet leaves enough of the player to be seen. */
const selectIsPlayerModalInTheWay = (state: RootState) =>
  selectorIsAnyPlayerModalOpen(state) && !selectorIsEpisodesModalOpen(state);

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
