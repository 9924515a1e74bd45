import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';

import {type CellLayerProps} from '../cell/CellLayer';
import {PlayerLoader} from './PlayerLoader';

export function LoaderLayer({cell: {video}, controls}: CellLayerProps) {
  const {isInViewport, loaderStage, isBuffering, isSwitchingQuality} = controls;
  const isWaiting =
    isEpisodePlaceholder(video) || loaderStage !== 'none' || isBuffering || isSwitchingQuality;
  if (!isInViewport || !isWaiting) return null;
  return <PlayerLoader bgColor="transparent" fadeIn hint={loaderStage === 'hint'} />;
}
