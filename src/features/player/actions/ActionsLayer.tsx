import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorIsExternalPlaybackOwning} from '#/state/playback/playerSelectors';
import {setIsByteMoreModalOpen} from '#/state/playback/playerSlice';

import {type CellLayerProps} from '../cell/CellLayer';
import {usePictureWidth} from '../cell/usePictureWidth';
import {useIsOpening} from '../loading/useIsOpening';
import {PlayerActions} from './PlayerActions';
import {useSaveTooltip} from './useSaveTooltip';

export function ActionsLayer({cell, controls, footerHeight}: CellLayerProps) {
  const {video, series, isLast} = cell;
  const {showControls, isInViewport} = controls;
  const isCasting = useAppSelector(selectorIsExternalPlaybackOwning);
  // The pressed poster's title reaches below them.
  const isTitleClear = !useIsOpening(controls) || isCasting;
  const isVisible = showControls && isTitleClear;
  const dispatch = useAppDispatch();
  const saveTooltip = useSaveTooltip({
    seriesId: series.videoId,
    isInViewport,
    controlsVisible: isVisible,
    isLastEpisode: isLast,
  });
  const pictureWidth = usePictureWidth(video);
  if (isEpisodePlaceholder(video)) return null;
  return (
    <PlayerActions
      {...saveTooltip}
      visible={isVisible}
      pictureWidth={pictureWidth}
      series={series}
      footerHeight={footerHeight}
      openByteMoreModal={() => dispatch(setIsByteMoreModalOpen(true))}
    />
  );
}
