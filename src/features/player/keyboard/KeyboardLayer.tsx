import {use, useEffect, useEffectEvent} from 'react';

import {type CellLayerProps} from '../cell/CellLayer';
import {PlayerExit} from './PlayerExit';
import {usePlayerKeyboardControls} from './usePlayerKeyboardControls';

/** Draws nothing: the keys of the episode in view. */
export function KeyboardLayer({controls, resetControlsTimer}: CellLayerProps) {
  const {isInViewport, progress, seek, setShowControls, togglePaused, requestPlayerExit} = controls;
  const exit = use(PlayerExit);
  const leave = useEffectEvent(requestPlayerExit);
  useEffect(() => {
    if (isInViewport) exit.leave = () => leave();
  }, [exit, isInViewport]);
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
