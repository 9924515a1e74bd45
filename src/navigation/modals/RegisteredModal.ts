import {type ComponentType, type Ref} from 'react';

import {type ModalHandle} from '#/ui/sheets/ModalHandle';

/** Beside these a modal gets the data with which it was opened. */
export type ModalComponentProps = {
  ref: Ref<ModalHandle>;
  /** To be called when the modal has closed, whoever closed it. */
  onDismissCb: () => void;
};

/** The component that shows the modal of this name. A lazy one is loaded when the modal first opens. */
export type RegisteredModal = {name: string; component: ComponentType<ModalComponentProps>};
