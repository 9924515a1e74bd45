import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {useSavedSeriesLookup} from '#/features/library/myList/useSavedSeriesLookup';
import {useSeriesEpisodes} from '#/features/player/episodes/useSeriesEpisodes';
import {PlayerFrame} from '#/features/player/PlayerFrame';
import {SeriesOpening} from '#/features/player/SeriesOpening';
import {ModalManagerWrapperInner} from '#/navigation/modals/ModalManagerWrapperInner';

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
  useCurtainLimit();
  useSavedSeriesLookup(route.series.videoId);
  const isReady = status === 'ready' && episode && !isEpisodePlaceholder(episode);
  return (
    <PlayerFrame
      testID="movie_player_screen"
      sheets={isReady && <ModalManagerWrapperInner modals={MOVIE_MODALS} modalProps={{series, episode}} />}
    >
      {isReady ? (
        <MoviePlayer key={episode.chapterId} movie={series} episode={episode} route={route} />
      ) : (
        <SeriesOpening
          pressed={route.series}
          series={series}
          hasFailed={status === 'failed'}
          onRetry={retry}
        />
      )}
    </PlayerFrame>
  );
}
