import {useIsBlockedByModal} from '#/navigation/modals/useIsBlockedByModal';

/** Nothing covers the player, so that it may explain itself. */
export const useIsPlayerClearOfModals = () => !useIsBlockedByModal();
