import {ModalManagerWrapperInner} from '#/navigation/modals/ModalManagerWrapperInner';

import {features} from '../features';

const globalModals = features.flatMap(({modals}) => modals ?? []);

export const GlobalModalManagerWrapper = () => <ModalManagerWrapperInner modals={globalModals} />;
