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
import {useRunAfterVerticalSwitch} from '#/features/playback/landscape/useRunAfterVerticalSwitch';

import {MOVIE_PLACE, moviePlaylist} from './moviePlaylist';
import {requestMovieExit} from './requestMovieExit';
import {type useMovieFullscreen} from './useMovieFullscreen';

type Movie = {movie: SeriesRecord; episode: EpisodeRecord; route: PlayerRouteParams};

/** Plays the movie. Its end, and the way out, lead from the full screen to the upright picture first. */
export function useMovieControls(
  {movie, episode, route}: Movie,
  {isFullscreen, exitFullscreen}: ReturnType<typeof useMovieFullscreen>,
): PlayerControls {
  const hasFinished = useRef(false);
  const offerNext = useRunAfterVerticalSwitch(() =>
    areFinishRecommendationsDue(getState()) ? showFinishRecommendations() : leavePlayer(),
  );
  const controls = useBytePlayerControls({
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
      offerNext();
    },
  });
  const leave = () => requestMovieExit(movie, episode, controls);
  const leaveUpright = useRunAfterVerticalSwitch(leave);
  return {
    ...controls,
    requestPlayerExit() {
      if (!isFullscreen) return leave();
      exitFullscreen();
      controls.setShowControls(false);
      // There is nothing to see in the upright picture either.
      if (controls.loadError) leaveUpright();
    },
  };
}
