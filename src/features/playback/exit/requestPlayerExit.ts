import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {dispatch, getState} from '#/core/store/appStore';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {systemBars} from '#/platform/systemBars/systemBars';
import {setRecommendedSeriesModalHasAlreadyBeenShown} from '#/state/library/recommendedSeriesSlice';
import {
  selectorIsCheckingFirstPlaybackTime,
  selectorIsHorizontalFinishPending,
  selectorIsHorizontalFormat,
  selectorSwipeUpShowed,
} from '#/state/playback/playerSelectors';
import {setIsHorizontalFormat} from '#/state/playback/playerSlice';

import {type EpisodePlayer} from '../engine/EpisodePlayer';
import {describeEpisodeExit} from '../events/episodeEvents';
import {endSwipeLesson} from '../presentation/swipeLesson';
import {areExitRecommendationsDue, showExitRecommendations} from './exitRecommendations';
import {leavePlayer} from './leavePlayer';
import {logSeriesClosed} from './logSeriesClosed';

type Parent = NonNullable<PlayerRouteParams['synopsisChainParent']>;

/** What a wish to leave the player does: by the header's back button, the back key, the error's sheet. */
export type ExitRequest = (player: EpisodePlayer, hideControls: () => void) => void;

/** Out of a series. */
export const requestPlayerExit: ExitRequest = (player, hideControls) => {
  const {route, onHorizontalLeave} = player.cell;
  const hasLoadError = player.view.get().loadError !== null;
  const isHorizontal = selectorIsHorizontalFormat(getState());
  if (selectorIsHorizontalFinishPending(getState())) return;
  // Without a picture there is nothing to see in the vertical format either.
  if (isHorizontal && !hasLoadError) return void dispatch(setIsHorizontalFormat(false));
  const leave = (isHorizontal && onHorizontalLeave) || leavePlayer;

  player.reportLoadErrorAction('exit');
  player.handleHistory();
  systemBars.setStatusBarHidden(false);
  const {synopsisChainParent} = route;
  if (synopsisChainParent) return returnToParent(synopsisChainParent);

  const isIntroduced = selectorSwipeUpShowed(getState()) && !selectorIsCheckingFirstPlaybackTime(getState());
  if (!isIntroduced && !hasLoadError) {
    // Who gets along without the lesson needs none.
    endSwipeLesson();
    return leave();
  }
  offerOrLeave(player, hideControls, leave);
};

/** Who leaves is shown others first, when that is due. */
export function offerOrLeave(player: EpisodePlayer, hideControls: () => void, leave: () => void) {
  if (!player.view.get().loadError && areExitRecommendationsDue(getState())) {
    player.setPaused(true);
    hideControls();
    return showExitRecommendations();
  }
  // The next series may offer others again.
  dispatch(setRecommendedSeriesModalHasAlreadyBeenShown(false));
  logExit(player);
  leave();
}

/** A "More like this" series was opened from the description of another one. */
function returnToParent({series, order}: Parent) {
  const params = {
    series,
    place: 'description',
    section: 'More like this',
    openSynopsisOnLoad: true,
    ...(order !== undefined && {order}),
  };
  Navigation.replace({routeName: Series.ROOT, params: {screen: Series.PLAYER, params}});
}

function logExit({cell, isUnderway, progress}: EpisodePlayer) {
  const {series, video} = cell;
  if (isEpisodePlaceholder(video)) return;
  if (isUnderway)
    AnalyticsModule.getInstance().logEvent(
      'episode_finished',
      describeEpisodeExit({series, video}, progress.get()),
    );
  logSeriesClosed(series, video);
}
