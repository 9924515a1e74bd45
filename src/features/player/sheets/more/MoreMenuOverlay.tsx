import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorCurrentEpisode} from '#/state/catalogue/seriesSelectors';
import {selectorIsByteMoreModalOpen} from '#/state/playback/playerSelectors';
import {setIsByteMoreModalOpen} from '#/state/playback/playerSlice';

import {type PlayerOverlayProps} from '../../PlayerOverlay';
import {ByteMoreModal} from './ByteMoreModal';

/** Belongs to the screen: an episode may end beneath the open menu, which then is the next one's. */
export function MoreMenuOverlay({series, route}: PlayerOverlayProps) {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(selectorIsByteMoreModalOpen);
  const video = useAppSelector(selectorCurrentEpisode);
  return (
    isOpen &&
    video && (
      <ByteMoreModal
        video={video}
        series={series}
        place={route.place ?? 'Player'}
        onClosed={() => dispatch(setIsByteMoreModalOpen(false))}
      />
    )
  );
}
