import {useEffect, useState} from 'react';

import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {useOfflineEpisodes} from '#/features/downloads/watching/useOfflineEpisodes';
import {ModalManagerWrapperInner} from '#/navigation/modals/ModalManagerWrapperInner';
import {type RegisteredModal} from '#/navigation/modals/RegisteredModal';
import {selectorDownloadSeriesMetaById, selectorOfflineEpisode} from '#/state/downloads/downloadSelectors';
import {setOfflineEpisode} from '#/state/downloads/downloadSlice';

import {PlayerLoader} from '../loading/PlayerLoader';
import {PlayerFrame} from '../PlayerFrame';
import {NewAgeConfirmationModal} from '../sheets/age/NewAgeConfirmationModal';
import {leaveOfflinePlayer} from './leaveOfflinePlayer';
import {OfflineVideoList} from './OfflineVideoList';

type Props = {route: {params: {seriesId: string; startEpisodeId: string}}};

/** Plays what was downloaded of a series, from the device alone. */
export function OfflinePlayerScreen({route: {params}}: Props) {
  const {seriesId, startEpisodeId} = params;
  const dispatch = useAppDispatch();
  const meta = useAppSelector(state => selectorDownloadSeriesMetaById(state, seriesId));
  const {episodes, isEmpty} = useOfflineEpisodes(seriesId);
  const isPlaced = useAppSelector(state => selectorOfflineEpisode(state) > -Infinity);

  const hasEpisodes = episodes !== undefined;
  const first = episodes?.find(({id}) => id === startEpisodeId) ?? episodes?.[0];
  const firstPlace = first?.position ?? null;
  useEffect(() => {
    if (hasEpisodes && !isPlaced) dispatch(setOfflineEpisode(firstPlace));
  }, [dispatch, hasEpisodes, isPlaced, firstPlace]);
  useEffect(() => () => void dispatch(setOfflineEpisode(null)), [dispatch]);
  useEffect(() => {
    if (isEmpty) leaveOfflinePlayer();
  }, [isEmpty]);

  // The last download takes it away, before the screen is left.
  const [known, setKnown] = useState(meta);
  if (meta && meta !== known) setKnown(meta);
  const series: SeriesRecord | undefined = known && {
    ...known,
    id: seriesId,
    videoId: seriesId,
    status: 'prod',
  };
  return (
    <PlayerFrame
      testID="offline_player_screen"
      onLeave={leaveOfflinePlayer}
      sheets={
        series && (
          <ModalManagerWrapperInner modals={MODALS} modalProps={{series, onLeave: leaveOfflinePlayer}} />
        )
      }
    >
      {isPlaced && episodes && series ? (
        <OfflineVideoList series={series} episodes={episodes} />
      ) : (
        <PlayerLoader bgColor={theme.bgPlayerPrimary} />
      )}
    </PlayerFrame>
  );
}

const MODALS: readonly RegisteredModal<{series: SeriesRecord; onLeave: () => void}>[] = [
  {name: EPlayerModals.AgeConfirmationModal, component: NewAgeConfirmationModal},
];
