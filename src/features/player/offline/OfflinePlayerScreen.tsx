import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {useOfflineEpisodes} from '#/features/downloads/watching/useOfflineEpisodes';
import {useHardwareBackHandler} from '#/platform/back/useHardwareBackHandler';
import {selectorDownloadSeriesMetaById, selectorOfflineEpisode} from '#/state/downloads/downloadSelectors';
import {setOfflineEpisode} from '#/state/downloads/downloadSlice';

import {usePlayerInFront} from '../episodes/usePlayerInFront';
import {PlayerLoader} from '../loading/PlayerLoader';
import {leaveOfflinePlayer} from './offlineLayers';
import {OfflineVideoList} from './OfflineVideoList';

type Props = {route: {params: {seriesId: string; startEpisodeId: string}}};

/** Plays what was downloaded of a series, from the device alone. */
export function OfflinePlayerScreen({route: {params}}: Props) {
  const {seriesId, startEpisodeId} = params;
  const dispatch = useAppDispatch();
  const meta = useAppSelector(state => selectorDownloadSeriesMetaById(state, seriesId));
  const {episodes, isEmpty} = useOfflineEpisodes(seriesId);
  const isPlaced = useAppSelector(state => selectorOfflineEpisode(state) > -Infinity);
  usePlayerInFront();
  useHardwareBackHandler(leaveOfflinePlayer);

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

  const [series, setSeries] = useState<SeriesRecord>();
  if (!series && meta) setSeries({...meta, id: seriesId, videoId: seriesId, status: 'prod'});
  return (
    <View style={styles.screen} testID="offline_player_screen">
      {isPlaced && episodes && series ? (
        <OfflineVideoList series={series} episodes={episodes} />
      ) : (
        <PlayerLoader bgColor={theme.bgPlayerPrimary} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: theme.bgPlayerPrimary}});
