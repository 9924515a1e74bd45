import {type CellLayerProps} from '../cell/CellLayer';
import {PlayerLoadError} from './PlayerLoadError';

export function LoadErrorLayer({controls}: CellLayerProps) {
  const {loadError, retryFromLoadError, requestPlayerExit} = controls;
  if (!loadError) return null;
  return (
    <PlayerLoadError
      type={loadError.type}
      onRetry={() => retryFromLoadError('retry')}
      onLeave={requestPlayerExit}
    />
  );
}
