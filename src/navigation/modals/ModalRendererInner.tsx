import {type ComponentType, type RefObject, useEffect, useRef} from 'react';

import {type ModalName} from '#/core/records/ModalStackEntry';
import {useAppDispatch, useAppSelector, useAppStore} from '#/core/store/hooks';
import {selectorIsAside} from '#/state/app/layers';
import {selectorIsModalVisibleByName, selectorModalData} from '#/state/app/modalsSelectors';
import {closeModal} from '#/state/app/modalsSlice';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {AsideContext} from '#/ui/sheets/AsideContext';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';

import {useIsLoaded} from '../lazyScreen';
import {type ModalComponentProps} from './RegisteredModal';
import {registerModal} from './registeredModals';
import {useHasBeen} from './useHasBeen';

type Props = {name: ModalName; component: ComponentType<ModalComponentProps>; modalProps?: object};

/** Presents one modal while its name is on the stack. Most are never opened: they follow nothing else until then. */
export function ModalRendererInner(props: Props) {
  const {name} = props;
  const isVisible = useAppSelector(selectorIsModalVisibleByName(name));
  useEffect(() => registerModal(name), [name]);
  return useHasBeen(isVisible) && <NeededModal {...props} isVisible={isVisible} />;
}

function NeededModal({name, component: Modal, modalProps, isVisible}: Props & {isVisible: boolean}) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const isAside = useAppSelector(selectorIsAside(name));
  const data = useAppSelector(selectorModalData(name));
  const language = useAppSelector(selectorLanguage);
  const handle = useRef<ModalHandle>(null);

  function handleDismiss() {
    // The one in the language before slides away when this one is there already.
    if (selectorLanguage(store.getState()) !== language) return;
    dispatch(closeModal(name));
    // Who waited for it to close may have opened it again at once, which no drawing shows.
    if (selectorIsModalVisibleByName(name)(store.getState())) handle.current?.present();
  }
  return (
    // Sheets keep the texts with which they were drawn.
    <AsideContext key={language} value={isAside}>
      <Modal {...modalProps} {...data} ref={handle} onDismissCb={handleDismiss} />
      <Presenter modal={Modal} handle={handle} isVisible={isVisible} />
    </AsideContext>
  );
}

type PresenterProps = {modal: object; handle: RefObject<ModalHandle | null>; isVisible: boolean};

function Presenter({modal, handle, isVisible}: PresenterProps) {
  const isPresented = useRef(false);
  const isLoaded = useIsLoaded(modal);
  useEffect(() => {
    if (!isLoaded) return;
    if (isVisible) handle.current?.present();
    else if (isPresented.current) handle.current?.dismiss();
    isPresented.current = isVisible;
  }, [handle, isLoaded, isVisible]);
  return null;
}
