import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type EpisodeCell} from '#/features/playback/controls/EpisodeCell';
import {type PlayerControls} from '#/features/playback/controls/PlayerControls';

import {PlayerLoader} from './PlayerLoader';

type Props = {cell: Pick<EpisodeCell, 'video'>; controls: PlayerControls};

export function LoaderLayer({cell: {video}, controls}: Props) {
  const {isInViewport, loaderStage, isBuffering, isSwitchingQuality} = controls;
  const isWaiting =
    isEpisodePlaceholder(video) || loaderStage !== 'none' || isBuffering || isSwitchingQuality;
  if (!isInViewport || !isWaiting) return null;
  return <PlayerLoader bgColor="transparent" fadeIn hint={loaderStage === 'hint'} />;
}
