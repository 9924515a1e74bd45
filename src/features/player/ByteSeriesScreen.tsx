import {useEffect} from 'react';
import {StyleSheet} from 'react-native';

import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {useAppSelector} from '#/core/store/hooks';
import {useSavedSeriesLookup} from '#/features/library/myList/useSavedSeriesLookup';
import {usePlayerOrientationChangedEvent} from '#/features/playback/landscape/usePlayerOrientationChangedEvent';
import {selectorIsPlayerPaused} from '#/state/playback/playerSelectors';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';

import {useSeriesEpisodes} from './episodes/useSeriesEpisodes';
import {SeriesVideoList} from './pager/SeriesVideoList';
import {PlayerFrame} from './PlayerFrame';
import {playerOverlays} from './playerOverlays';
import {SeriesOpening} from './SeriesOpening';
import {openEpisodesSheet} from './sheets/openEpisodesSheet';
import {PlayerModals} from './sheets/PlayerModals';

type Props = {route: {params: PlayerRouteParams}};

export const ByteSeriesScreen = ({route: {params}}: Props) => (
  <SeriesPlayer key={params.series.videoId} route={params} />
);

/** Plays a series, one page an episode. */
function SeriesPlayer({route}: {route: PlayerRouteParams}) {
  const {status, series, episodes, retry} = useSeriesEpisodes(route);
  usePlayerOrientationChangedEvent('Player');
  useSavedSeriesLookup(route.series.videoId);
  const isCovered = useAppSelector(selectorIsPlayerPaused);
  const isSynopsisDue = status === 'ready' && route.openSynopsisOnLoad;
  useEffect(() => {
    if (isSynopsisDue) openEpisodesSheet('description');
  }, [isSynopsisDue]);

  return (
    <PlayerFrame testID="player_screen" sheets={<PlayerModals series={series} />}>
      {status === 'ready' ? (
        <FocusBlockView blocked={isCovered} suspendsPlayerKeys={false} style={styles.list}>
          <SeriesVideoList series={series} episodes={episodes} route={route} />
        </FocusBlockView>
      ) : (
        <SeriesOpening
          pressed={route.series}
          series={series}
          hasFailed={status === 'failed'}
          onRetry={retry}
        />
      )}
      {playerOverlays.map(({name, Overlay}) => (
        <Overlay key={name} series={series} route={route} />
      ))}
    </PlayerFrame>
  );
}

const styles = StyleSheet.create({list: {flex: 1}});
