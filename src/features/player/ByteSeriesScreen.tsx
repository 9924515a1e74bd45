import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';

import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {useSavedSeriesLookup} from '#/features/library/myList/useSavedSeriesLookup';
import {leavePlayer} from '#/features/playback/exit/leavePlayer';
import {usePlayerOrientationChangedEvent} from '#/features/playback/presentation/usePlayerOrientationChangedEvent';
import {WayBack} from '#/platform/back/WayBack';
import {selectorIsPlayerPaused} from '#/state/playback/playerSelectors';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';
import {SheetFocusGuard} from '#/ui/sheets/SheetFocusGuard';
import {SheetHost} from '#/ui/sheets/SheetHost';

import {usePlayerInFront} from './episodes/usePlayerInFront';
import {useSeriesEpisodes} from './episodes/useSeriesEpisodes';
import {PlayerExit} from './keyboard/PlayerExit';
import {SeriesVideoList} from './pager/SeriesVideoList';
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
  usePlayerInFront();
  const [exit] = useState<{leave?: () => void}>({});
  usePlayerOrientationChangedEvent('Player');
  useSavedSeriesLookup(route.series.videoId);
  const isCovered = useAppSelector(selectorIsPlayerPaused);
  const isSynopsisDue = status === 'ready' && route.openSynopsisOnLoad;
  useEffect(() => {
    if (isSynopsisDue) openEpisodesSheet('description');
  }, [isSynopsisDue]);

  return (
    <SheetHost>
      <WayBack onBack={() => (exit.leave ?? leavePlayer)()} />
      <SheetFocusGuard style={styles.screen} testID="player_screen">
        {status === 'ready' ? (
          <FocusBlockView blocked={isCovered} suspendsPlayerKeys={false} style={styles.list}>
            <PlayerExit value={exit}>
              <SeriesVideoList series={series} episodes={episodes} route={route} />
            </PlayerExit>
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
      </SheetFocusGuard>
      <PlayerModals series={series} />
    </SheetHost>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: theme.bgPlayerPrimary},
  list: {flex: 1},
});
