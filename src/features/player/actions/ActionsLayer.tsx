import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {useAppDispatch} from '#/core/store/hooks';
import {setIsByteMoreModalOpen} from '#/state/playback/playerSlice';

import {type CellLayerProps} from '../cell/CellLayer';
import {usePictureWidth} from '../cell/usePictureWidth';
import {PlayerActions} from './PlayerActions';
import {useSaveTooltip} from './useSaveTooltip';

export function ActionsLayer({cell, controls, footerHeight}: CellLayerProps) {
  const {video, series, isLast} = cell;
  const {showControls, isInViewport} = controls;
  const dispatch = useAppDispatch();
  const saveTooltip = useSaveTooltip({
    seriesId: series.videoId,
    isInViewport,
    controlsVisible: showControls,
    isLastEpisode: isLast,
  });
  const pictureWidth = usePictureWidth(video);
  if (isEpisodePlaceholder(video)) return null;
  return (
    <PlayerActions
      {...saveTooltip}
      visible={showControls}
      pictureWidth={pictureWidth}
      series={series}
      footerHeight={footerHeight}
      openByteMoreModal={() => dispatch(setIsByteMoreModalOpen(true))}
    />
  );
}
