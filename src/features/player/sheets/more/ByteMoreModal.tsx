import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';

import {useAppDispatch} from '#/core/store/hooks';
import {setIsByteMoreModalOpen} from '#/state/playback/playerSlice';

import {MoreMenu, type MoreMenuProps} from './MoreMenu';
import {logMoreQuestion} from './moreMenuEvents';

export type ByteMoreModalHandle = {
  onOpen: () => void;
  /** Closes the menu and what it has opened. */
  dismissAll: () => void;
};

type Props = MoreMenuProps & {
  ref: Ref<ByteMoreModalHandle>;
  /** Where the menu was opened, for events. */
  place: string;
  /** The viewer has closed the menu. */
  onBackCallback?: () => void;
};

/** What can be set while an episode plays. Nothing of it is there until it is opened. */
export function ByteMoreModal({ref, place, onBackCallback, ...menuProps}: Props) {
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(false);
  const menu = useRef<{dismissAll: () => void}>(null);
  const isDismissed = useRef(false);

  useImperativeHandle(ref, () => ({
    onOpen() {
      isDismissed.current = false;
      setIsOpen(true);
      logMoreQuestion('player_more', {place, type: 'player', option: 'off'});
    },
    dismissAll() {
      isDismissed.current = true;
      menu.current?.dismissAll();
    },
  }));
  useEffect(() => {
    if (!isOpen) return;
    dispatch(setIsByteMoreModalOpen(true));
    return () => void dispatch(setIsByteMoreModalOpen(false));
  }, [dispatch, isOpen]);

  function handleClosed() {
    setIsOpen(false);
    if (!isDismissed.current) onBackCallback?.();
  }
  return isOpen && <MoreMenu {...menuProps} ref={menu} onClosed={handleClosed} />;
}
