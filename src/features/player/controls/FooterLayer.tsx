import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';

import {type CellLayerProps} from '../cell/CellLayer';
import {PlayerFooter} from './PlayerFooter';

/** Of the episode: whoever drags the bar to its end still sees how it ends. */
const LAST_STOP = 0.995;

type Props = CellLayerProps & {isPlain?: boolean};

export function FooterLayer({cell, controls, isPlain, onFooterLayout, resetControlsTimer}: Props) {
  const {video, series} = cell;
  if (isEpisodePlaceholder(video)) return null;
  const {isInViewport, showControls, paused, progress, togglePaused, seek, setPaused} = controls;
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
      onSeek={position => seek(Math.min(position, LAST_STOP * progress.get().duration))}
      onSeekEnd={() => setPaused(false)}
      onActivity={resetControlsTimer}
      onLayout={onFooterLayout}
    />
  );
}
