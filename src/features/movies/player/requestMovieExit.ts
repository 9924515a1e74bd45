import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getState} from '#/core/store/appStore';
import {type PlayerControls} from '#/features/playback/controls/PlayerControls';
import {describeEpisodeExit} from '#/features/playback/events/episodeEvents';
import {
  areExitRecommendationsDue,
  showExitRecommendations,
} from '#/features/playback/exit/exitRecommendations';
import {leavePlayer} from '#/features/playback/exit/leavePlayer';
import {logSeriesClosed} from '#/features/playback/exit/logSeriesClosed';

/** Who leaves a movie is shown others first, when that is due. */
export function requestMovieExit(movie: SeriesRecord, episode: EpisodeRecord, controls: PlayerControls) {
  controls.handleHistory();
  if (!controls.loadError && areExitRecommendationsDue(getState())) {
    controls.setPaused(true);
    controls.setShowControls(false);
    return showExitRecommendations();
  }
  const watched = controls.progress.get();
  if (watched.duration > 0)
    AnalyticsModule.getInstance().logEvent(
      'episode_finished',
      describeEpisodeExit({series: movie, video: episode}, watched),
    );
  logSeriesClosed(movie, episode);
  leavePlayer();
}
