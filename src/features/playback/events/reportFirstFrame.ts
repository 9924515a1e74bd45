import {markDeepLinkTTFFEnd, markEpisodeStartTTSEnd, markSeriesFirstFrame} from '#/analytics/spans/marks';
import {dispatch, getState} from '#/core/store/appStore';
import {clock} from '#/platform/clock/clock';
import {selectorHasStartedPlaybackThisSession, selectorIsForceStartCurtainUp} from '#/state/app/appSelectors';
import {
  setForceStartCurtainUp,
  setHasStartedPlaybackThisSession,
  setIsLoadingModalVisible,
} from '#/state/app/appSlice';
import {selectorIsCheckingFirstPlaybackTime} from '#/state/playback/playerSelectors';
import {setIsCheckingFirstPlaybackTime} from '#/state/playback/playerSlice';

const FIRST_PLAYBACK_CHECK_ENDS_AFTER_MS = 100;

export function endFirstPlaybackCheck() {
  if (selectorIsCheckingFirstPlaybackTime(getState())) dispatch(setIsCheckingFirstPlaybackTime(false));
}

/** The viewer sees the episode: what waited for that, or covered it, ends. */
export function reportFirstFrame() {
  markSeriesFirstFrame();
  markDeepLinkTTFFEnd();
  markEpisodeStartTTSEnd();
  if (selectorIsForceStartCurtainUp(getState())) {
    dispatch(setIsLoadingModalVisible(false));
    dispatch(setForceStartCurtainUp(false));
  }
  if (!selectorHasStartedPlaybackThisSession(getState())) dispatch(setHasStartedPlaybackThisSession(true));
  clock.after(FIRST_PLAYBACK_CHECK_ENDS_AFTER_MS, endFirstPlaybackCheck);
}
