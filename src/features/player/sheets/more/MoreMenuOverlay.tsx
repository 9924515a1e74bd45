import {useEffect, useRef} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {selectorCurrentEpisode} from '#/state/catalogue/seriesSelectors';
import {selectorIsByteMoreModalOpen} from '#/state/playback/playerSelectors';

import {type PlayerOverlayProps} from '../../PlayerOverlay';
import {ByteMoreModal, type ByteMoreModalHandle} from './ByteMoreModal';

/** Belongs to the screen: an episode may end beneath the open menu, which then is the next one's. */
export function MoreMenuOverlay({series, route}: PlayerOverlayProps) {
  const menu = useRef<ByteMoreModalHandle>(null);
  const isAsked = useAppSelector(selectorIsByteMoreModalOpen);
  const video = useAppSelector(selectorCurrentEpisode);
  useEffect(() => {
    if (isAsked) menu.current?.onOpen();
  }, [isAsked]);
  return video && <ByteMoreModal ref={menu} video={video} series={series} place={route.place ?? 'Player'} />;
}
