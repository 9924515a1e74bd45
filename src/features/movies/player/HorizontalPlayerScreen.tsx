import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {useAppSelector} from '#/core/store/hooks';
import {leavePlayer} from '#/features/playback/exit/leavePlayer';
import {usePlayerInFront} from '#/features/player/episodes/usePlayerInFront';
import {useSeriesEpisodes} from '#/features/player/episodes/useSeriesEpisodes';
import {useScreenBack} from '#/features/player/keyboard/useScreenBack';
import {SeriesOpening} from '#/features/player/SeriesOpening';
import {PlayerModals} from '#/features/player/sheets/PlayerModals';
import {selectorActiveIndex} from '#/state/playback/playerSelectors';
import {SheetFocusGuard} from '#/ui/sheets/SheetFocusGuard';
import {SheetHost} from '#/ui/sheets/SheetHost';

import {MoviePlayer} from './MoviePlayer';

type Props = {route: {params: PlayerRouteParams}};

export const HorizontalPlayerScreen = ({route: {params}}: Props) => (
  <MovieScreen key={params.series.videoId} route={params} />
);

/** A movie is a series of one long episode: the same engine plays it, in a picture that lies. */
function MovieScreen({route}: {route: PlayerRouteParams}) {
  const {status, series, episodes, retry} = useSeriesEpisodes(route);
  const index = useAppSelector(selectorActiveIndex);
  const movie = episodes[index];
  usePlayerInFront();
  useScreenBack(leavePlayer);
  return (
    <SheetHost>
      <SheetFocusGuard style={{flex: 1, backgroundColor: '#000000'}} testID="movie_player_screen">
        {status === 'ready' && movie && !isEpisodePlaceholder(movie) ? (
          <MoviePlayer
            key={movie.chapterId}
            series={series}
            movie={movie}
            episodes={episodes}
            index={index}
            route={route}
          />
        ) : (
          <SeriesOpening hasFailed={status === 'failed'} onRetry={retry} />
        )}
      </SheetFocusGuard>
      <PlayerModals series={series} />
    </SheetHost>
  );
}
