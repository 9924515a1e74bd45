import {useRef} from 'react';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getState} from '#/core/store/appStore';
import {type PlayerControls} from '#/features/playback/controls/PlayerControls';
import {useBytePlayerControls} from '#/features/playback/controls/useBytePlayerControls';
import {reportSeriesFinish} from '#/features/playback/events/reportSeriesFinish';
import {
  areFinishRecommendationsDue,
  showFinishRecommendations,
} from '#/features/playback/exit/finishRecommendations';
import {leavePlayer} from '#/features/playback/exit/leavePlayer';
import {type ExitRequest, offerOrLeave} from '#/features/playback/exit/requestPlayerExit';
import {useRunAfterVerticalSwitch} from '#/features/playback/landscape/useRunAfterVerticalSwitch';

import {MOVIE_PLACE, moviePlaylist} from './moviePlaylist';
import {type useMovieFullscreen} from './useMovieFullscreen';

type Movie = {movie: SeriesRecord; episode: EpisodeRecord; route: PlayerRouteParams};

const offerNext = () =>
  areFinishRecommendationsDue(getState()) ? showFinishRecommendations() : leavePlayer();

/** Plays the movie. Its end, and the way out, lead from the full screen to the upright picture first. */
export function useMovieControls(
  {movie, episode, route}: Movie,
  {isFullscreen, isTurning, exitFullscreen}: ReturnType<typeof useMovieFullscreen>,
): PlayerControls {
  const hasFinished = useRef(false);
  const offerNextUpright = useRunAfterVerticalSwitch(offerNext);
  const leaveUpright = useRunAfterVerticalSwitch(leavePlayer);
  // A phone that is held sideways, as in a browser, has nothing to wait for.
  const turnsBack = isFullscreen || isTurning;
  const exit: ExitRequest = (player, hideControls) => {
    if (isFullscreen) {
      exitFullscreen();
      hideControls();
      // Without a picture there is nothing to see upright either.
      if (!player.view.get().loadError) return;
    }
    player.reportLoadErrorAction('exit');
    player.handleHistory();
    offerOrLeave(player, hideControls, turnsBack ? leaveUpright : leavePlayer);
  };
  const cell = {
    playlist: moviePlaylist,
    video: episode,
    series: movie,
    index: 0,
    isLast: true,
    route,
    onVideoEnd() {
      if (hasFinished.current) return;
      hasFinished.current = true;
      reportSeriesFinish(movie, [episode], MOVIE_PLACE);
      exitFullscreen();
      if (turnsBack) offerNextUpright();
      else offerNext();
    },
  };
  return useBytePlayerControls(cell, exit);
}
