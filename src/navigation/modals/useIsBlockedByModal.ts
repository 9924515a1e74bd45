import {useAppSelector} from '#/core/store/hooks';
import {selectorIsEngagementModalVisible} from '#/state/app/appSelectors';
import {selectorIsAnyGlobalModalOpen} from '#/state/app/modalsSelectors';
import {selectorIsAnyManagedStartupModalOpen} from '#/state/app/startupModalManagerSelectors';

/** A modal covers the tabs: what plays below it stops. */
export const useIsBlockedByModal = () =>
  useAppSelector(
    state =>
      selectorIsAnyManagedStartupModalOpen(state) ||
      selectorIsAnyGlobalModalOpen(state) ||
      selectorIsEngagementModalVisible(state),
  );
