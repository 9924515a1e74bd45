import {useImperativeHandle, useRef, useState} from 'react';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {ByteMoreModal, type ByteMoreModalHandle} from '#/features/player/sheets/more/ByteMoreModal';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';

import {MOVIE_PLACE} from '../player/moviePlaylist';

type Props = ModalComponentProps & {series: SeriesRecord; episode: EpisodeRecord};

/** The player's menu, for an upright movie. */
export function MovieMoreModal({ref, onDismissCb, series, episode}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const menu = useRef<ByteMoreModalHandle>(null);
  useImperativeHandle(ref, () => ({
    present: () => setIsOpen(true),
    dismiss: () => menu.current?.dismissAll(),
  }));
  function handleClosed() {
    setIsOpen(false);
    onDismissCb();
  }
  return (
    isOpen && (
      <ByteMoreModal
        ref={menu}
        series={series}
        video={episode}
        place={MOVIE_PLACE}
        isSettingsOnly
        onClosed={handleClosed}
      />
    )
  );
}
