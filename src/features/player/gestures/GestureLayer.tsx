import {type CellLayerProps} from '../cell/CellLayer';
import {PlayerGestureContainer} from './PlayerGestureContainer';

export function GestureLayer({controls}: Pick<CellLayerProps, 'controls'>) {
  const {paused, singleTap, doubleTap, holdSpeed, setShowControls} = controls;
  return (
    <PlayerGestureContainer
      isPaused={paused}
      singleTap={singleTap}
      doubleTap={doubleTap}
      holdSpeed={holdSpeed}
      hideControls={() => setShowControls(false)}
    />
  );
}
