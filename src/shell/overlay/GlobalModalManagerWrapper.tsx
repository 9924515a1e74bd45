import {ModalManagerWrapperInner} from '#/navigation/modals/ModalManagerWrapperInner';
import {type RegisteredModal} from '#/navigation/modals/RegisteredModal';

/** Modals that open over every screen, whoever opens them. */
const globalModals: readonly RegisteredModal[] = [];

export const GlobalModalManagerWrapper = () => <ModalManagerWrapperInner modals={globalModals} />;
