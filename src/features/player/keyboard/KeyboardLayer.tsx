import {useIsFocused} from '@react-navigation/native';

import {useHardwareBackHandler} from '#/platform/back/useHardwareBackHandler';

import {type CellLayerProps} from '../cell/CellLayer';
import {usePlayerKeyboardControls} from './usePlayerKeyboardControls';

/** Draws nothing: the keys of the episode in view. */
export function KeyboardLayer({controls, resetControlsTimer}: CellLayerProps) {
  const {isInViewport, progress, seek, setShowControls, togglePaused, requestPlayerExit} = controls;
  const isFocused = useIsFocused();
  usePlayerKeyboardControls({
    isInViewport,
    progress,
    togglePaused: () => togglePaused('Keyboard'),
    seek,
    setShowControls,
    resetControlsTimer,
  });
  return isInViewport && isFocused && <BackKey onBack={requestPlayerExit} />;
}

function BackKey({onBack}: {onBack: () => void}) {
  useHardwareBackHandler(onBack);
  return null;
}
