import {ModalRendererInner} from './ModalRendererInner';
import {type RegisteredModal} from './RegisteredModal';

type Props = {
  modals: readonly RegisteredModal[];
  /** For every modal of the list. */
  modalProps?: object;
};

/** Shows those of its modals that are open. */
export const ModalManagerWrapperInner = ({modals, modalProps}: Props) =>
  modals.map(modal => <ModalRendererInner key={modal.name} config={modal} modalProps={modalProps} />);
