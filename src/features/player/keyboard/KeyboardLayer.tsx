import {use, useEffect, useEffectEvent} from 'react';

import {type CellLayerProps} from '../cell/CellLayer';
import {PlayerExit} from './PlayerExit';
import {usePlayerKeyboardControls} from './usePlayerKeyboardControls';

type Props = Pick<CellLayerProps, 'controls' | 'resetControlsTimer'>;

/** Draws nothing: the keys of the episode in view. */
export function KeyboardLayer({controls, resetControlsTimer}: Props) {
  const {isInViewport, progress, seek, setShowControls, togglePaused, requestPlayerExit} = controls;
  const exitRef = use(PlayerExit);
  const leave = useEffectEvent(requestPlayerExit);
  useEffect(() => {
    if (isInViewport) exitRef.current = () => leave();
  }, [exitRef, isInViewport]);
  usePlayerKeyboardControls({
    isInViewport,
    progress,
    togglePaused: () => togglePaused('Keyboard'),
    seek,
    setShowControls,
    resetControlsTimer,
  });
  return null;
}
