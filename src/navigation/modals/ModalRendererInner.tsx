import {Fragment, type RefObject, Suspense, useEffect, useRef} from 'react';

import {useAppDispatch, useAppSelector, useAppStore} from '#/core/store/hooks';
import {selectorIsModalVisibleByName, selectorModalData} from '#/state/app/modalsSelectors';
import {closeModal} from '#/state/app/modalsSlice';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {type ModalHandle, type RegisteredModal} from './RegisteredModal';
import {registerModal} from './registeredModals';
import {useHasBeen} from './useHasBeen';

type Props = {config: RegisteredModal; modalProps?: object};

/** Presents one modal while its name is on the stack. */
export function ModalRendererInner({config: {name, component: Modal}, modalProps}: Props) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(selectorIsModalVisibleByName(name));
  const data = useAppSelector(selectorModalData(name));
  const language = useAppSelector(selectorLanguage);
  const handle = useRef<ModalHandle>(null);
  useEffect(() => registerModal(name), [name]);
  if (!useHasBeen(isVisible)) return null;

  function handleDismiss() {
    dispatch(closeModal(name));
    // Who waited for it to close may have opened it again at once, which no drawing shows.
    if (selectorIsModalVisibleByName(name)(store.getState())) handle.current?.present();
  }
  return (
    <Suspense fallback={null}>
      {/* Sheets keep the texts with which they were drawn. */}
      <Fragment key={language}>
        <Modal {...modalProps} {...data} ref={handle} onDismissCb={handleDismiss} />
        <Presenter handle={handle} isVisible={isVisible} />
      </Fragment>
    </Suspense>
  );
}

/** Beside the modal, so that it starts only when that is loaded. */
function Presenter({handle, isVisible}: {handle: RefObject<ModalHandle | null>; isVisible: boolean}) {
  const isPresented = useRef(false);
  useEffect(() => {
    if (isVisible) handle.current?.present();
    else if (isPresented.current) handle.current?.dismiss();
    isPresented.current = isVisible;
  }, [handle, isVisible]);
  return null;
}
