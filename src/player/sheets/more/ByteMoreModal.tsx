import {type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorActiveIndex} from '#/playback/state/playerSelectors';
import {setIsByteMoreModalOpen} from '#/playback/state/playerSlice';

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
  const activeIndex = useAppSelector(selectorActiveIndex);
  const [isOpen, setIsOpen] = useState(false);
  const menu = useRef<{dismissAll: () => void}>(null);
  const isDismissed = useRef(false);

  function open() {
    isDismissed.current = false;
    setIsOpen(true);
    dispatch(setIsByteMoreModalOpen(true));
    logMoreQuestion('player_more', {place, type: 'player', option: 'off'});
  }
  function dismissAll() {
    isDismissed.current = true;
    menu.current?.dismissAll();
  }
  function handleClosed() {
    setIsOpen(false);
    dispatch(setIsByteMoreModalOpen(false));
    if (!isDismissed.current) onBackCallback?.();
  }
  useImperativeHandle(ref, () => ({onOpen: open, dismissAll}));

  // The menu speaks of the episode that it was opened for.
  const leaveEpisode = useEffectEvent(dismissAll);
  useEffect(() => () => leaveEpisode(), [activeIndex]);

  return isOpen && <MoreMenu {...menuProps} ref={menu} onClosed={handleClosed} />;
}
