import {useState} from 'react';

import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {useSavedSeriesLookup} from '#/features/library/myList/useSavedSeriesLookup';
import {leavePlayer} from '#/features/playback/exit/leavePlayer';
import {usePlayerInFront} from '#/features/player/episodes/usePlayerInFront';
import {useSeriesEpisodes} from '#/features/player/episodes/useSeriesEpisodes';
import {PlayerExit} from '#/features/player/keyboard/PlayerExit';
import {SeriesOpening} from '#/features/player/SeriesOpening';
import {ModalManagerWrapperInner} from '#/navigation/modals/ModalManagerWrapperInner';
import {WayBack} from '#/platform/back/WayBack';
import {SheetFocusGuard} from '#/ui/sheets/SheetFocusGuard';
import {SheetHost} from '#/ui/sheets/SheetHost';

import {MOVIE_MODALS} from '../sheets/movieModals';
import {MoviePlayer} from './MoviePlayer';
import {useCurtainLimit} from './useCurtainLimit';

type Props = {route: {params: PlayerRouteParams}};

export const HorizontalPlayerScreen = ({route: {params}}: Props) => (
  <MovieScreen key={params.series.videoId} route={params} />
);

/** A movie is a series of one long episode: the same engine plays it, in a picture that lies. */
function MovieScreen({route}: {route: PlayerRouteParams}) {
  const {status, series, episodes, retry} = useSeriesEpisodes(route);
  const [episode] = episodes;
  const [exit] = useState<{leave?: () => void}>({});
  usePlayerInFront();
  useCurtainLimit();
  useSavedSeriesLookup(route.series.videoId);
  const isReady = status === 'ready' && episode && !isEpisodePlaceholder(episode);
  return (
    <SheetHost>
      <WayBack onBack={() => (exit.leave ?? leavePlayer)()} />
      <SheetFocusGuard style={{flex: 1, backgroundColor: '#000000'}} testID="movie_player_screen">
        {isReady ? (
          <PlayerExit value={exit}>
            <MoviePlayer key={episode.chapterId} movie={series} episode={episode} route={route} />
          </PlayerExit>
        ) : (
          <SeriesOpening
            pressed={route.series}
            series={series}
            hasFailed={status === 'failed'}
            onRetry={retry}
          />
        )}
      </SheetFocusGuard>
      {isReady && <ModalManagerWrapperInner modals={MOVIE_MODALS} modalProps={{series, episode}} />}
    </SheetHost>
  );
}
