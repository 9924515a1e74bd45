import {useImperativeHandle, useRef} from 'react';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {ByteMoreModal, type ByteMoreModalHandle} from '#/features/player/sheets/more/ByteMoreModal';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';

import {MOVIE_PLACE} from '../player/moviePlaylist';

type Props = ModalComponentProps & {series: SeriesRecord; episode: EpisodeRecord};

/** The player's menu, for an upright movie. */
export function MovieMoreModal({ref, onDismissCb, series, episode}: Props) {
  const menu = useRef<ByteMoreModalHandle>(null);
  useImperativeHandle(ref, () => ({
    present: () => menu.current?.onOpen(),
    dismiss: () => menu.current?.dismissAll(),
  }));
  return (
    <ByteMoreModal
      ref={menu}
      series={series}
      video={episode}
      place={MOVIE_PLACE}
      isSettingsOnly
      onBackCallback={onDismissCb}
    />
  );
}
