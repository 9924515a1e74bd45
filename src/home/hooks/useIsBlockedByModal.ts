import {selectorIsEngagementModalVisible} from '#/app/state/appSelectors';
import {selectorIsAnyGlobalModalOpen} from '#/app/state/modalsSelectors';
import {selectorIsAnyManagedStartupModalOpen} from '#/app/state/startupModalManagerSelectors';
import {useAppSelector} from '#/core/store/hooks';

/** A modal covers the tabs: what plays below it stops. */
export const useIsBlockedByModal = () =>
  useAppSelector(
    state =>
      selectorIsAnyManagedStartupModalOpen(state) ||
      selectorIsAnyGlobalModalOpen(state) ||
      selectorIsEngagementModalVisible(state),
  );
