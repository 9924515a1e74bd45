import {type CellLayerProps} from '../cell/CellLayer';
import {PlayerHeader} from './PlayerHeader';

export const HeaderLayer = ({controls}: CellLayerProps) => (
  // Who waits or has nothing to see must still find the way back.
  <PlayerHeader visible={controls.showControls || controls.showPoster} onBack={controls.requestPlayerExit} />
);
