import {type ComponentType} from 'react';

import {ModalRendererInner} from './ModalRendererInner';
import {type ModalComponentProps, type RegisteredModal} from './RegisteredModal';

type Props<Shared> = {
  modals: readonly RegisteredModal<Shared>[];
  /** For every modal of the list. */
  modalProps?: Shared;
};

/** Shows those of its modals that are open. */
export const ModalManagerWrapperInner = <Shared extends object>({modals, modalProps}: Props<Shared>) =>
  modals.map(modal => (
    <ModalRendererInner
      key={modal.name}
      name={modal.name}
      // What each name comes with is checked where it is opened.
      component={modal.component as ComponentType<ModalComponentProps>}
      modalProps={modalProps}
    />
  ));
