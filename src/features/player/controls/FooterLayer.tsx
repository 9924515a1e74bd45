import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';

import {type CellLayerProps} from '../cell/CellLayer';
import {PlayerFooter} from './PlayerFooter';

export function FooterLayer({cell, controls, onFooterLayout, resetControlsTimer}: CellLayerProps) {
  const {video, series} = cell;
  if (isEpisodePlaceholder(video)) return null;
  const {showControls, paused, progress, togglePaused, seek} = controls;
  return (
    <PlayerFooter
      visible={showControls}
      video={video}
      series={series}
      paused={paused}
      progress={progress}
      onTogglePaused={() => togglePaused('Player_Footer')}
      onSeek={seek}
      onActivity={resetControlsTimer}
      onLayout={onFooterLayout}
    />
  );
}
