import {useRef} from 'react';

import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';

import {type CellLayerProps} from '../cell/CellLayer';
import {ByteMoreModal, type ByteMoreModalHandle} from '../sheets/more/ByteMoreModal';
import {PlayerActions} from './PlayerActions';
import {useSaveTooltip} from './useSaveTooltip';

export function ActionsLayer({cell, controls, footerHeight}: CellLayerProps) {
  const {video, series, route, isLast} = cell;
  const {showControls, isInViewport} = controls;
  const moreMenu = useRef<ByteMoreModalHandle>(null);
  const saveTooltip = useSaveTooltip({
    seriesId: series.videoId,
    isInViewport,
    controlsVisible: showControls,
    isLastEpisode: isLast,
  });
  if (isEpisodePlaceholder(video)) return null;
  return (
    <>
      <PlayerActions
        {...saveTooltip}
        visible={showControls}
        series={series}
        footerHeight={footerHeight}
        openByteMoreModal={() => moreMenu.current?.onOpen()}
      />
      <ByteMoreModal ref={moreMenu} video={video} series={series} place={route.place ?? 'Player'} />
    </>
  );
}
