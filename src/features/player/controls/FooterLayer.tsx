import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';

import {type CellLayerProps} from '../cell/CellLayer';
import {PlayerFooter} from './PlayerFooter';

type Props = CellLayerProps & {isPlain?: boolean};

export function FooterLayer({cell, controls, isPlain, onFooterLayout, resetControlsTimer}: Props) {
  const {video, series} = cell;
  if (isEpisodePlaceholder(video)) return null;
  const {isInViewport, showControls, paused, progress, togglePaused, seek} = controls;
  return (
    <PlayerFooter
      visible={showControls}
      video={video}
      series={series}
      isPlain={isPlain}
      isInViewport={isInViewport}
      paused={paused}
      progress={progress}
      onTogglePaused={() => togglePaused('Player_Footer')}
      onSeek={seek}
      onActivity={resetControlsTimer}
      onLayout={onFooterLayout}
    />
  );
}
