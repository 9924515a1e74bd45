import {type ComponentType, type Ref} from 'react';

import {type ModalData, type ModalName} from '#/core/records/ModalStackEntry';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';

/** Beside these a modal gets the data with which it was opened. */
export type ModalComponentProps = {
  ref: Ref<ModalHandle>;
  /** To be called when the modal has closed, whoever closed it. */
  onDismissCb: () => void;
};

/**
 * The component that shows the modal of this name. A lazy one is loaded when the modal first opens. `Shared` is what the
 * host tells all of its modals.
 */
export type RegisteredModal<Shared = object> = {
  [Name in ModalName]: {name: Name; component: ComponentType<ModalComponentProps & Shared & ModalData[Name]>};
}[ModalName];
