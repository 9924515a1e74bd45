/*
 * Lays the action buttons over an episode and ties them to the "more" menu, which they open
 * through a ref.
 */
import {useRef} from 'react';

import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';

import {type CellLayerProps} from '../cell/CellLayer';
import {ByteMoreModal, type ByteMoreModalHandle} from '../sheets/more/ByteMoreModal';
import {PlayerActions} from './PlayerActions';

export function ActionsLayer({cell, controls, footerHeight}: CellLayerProps) {
  const {video, series, route} = cell;
  const moreMenu = useRef<ByteMoreModalHandle>(null);
  // A placeholder gets neither buttons nor menu. The return must stay below `useRef`, since hooks
  // have to run on every render.
  if (isEpisodePlaceholder(video)) return null;
  return (
    <>
      <PlayerActions
        visible={controls.showControls}
        series={series}
        footerHeight={footerHeight}
        openByteMoreModal={() => moreMenu.current?.onOpen()}
      />
      <ByteMoreModal ref={moreMenu} video={video} series={series} place={route.place ?? 'Player'} />
    </>
  );
}
