import {markDeepLinkTTFFEnd, markEpisodeStartTTSEnd, markSeriesFirstFrame} from '#/analytics/spans/marks';
import {clock} from '#/platform/clock/clock';
import {selectorHasStartedPlaybackThisSession, selectorIsForceStartCurtainUp} from '#/state/app/appSelectors';
import {
  setForceStartCurtainUp,
  setHasStartedPlaybackThisSession,
  setIsLoadingModalVisible,
} from '#/state/app/appSlice';
import {selectorIsCheckingFirstPlaybackTime} from '#/state/playback/playerSelectors';
import {setIsCheckingFirstPlaybackTime} from '#/state/playback/playerSlice';

import {type PlayerServices} from './EpisodeLoader';

const FIRST_PLAYBACK_CHECK_ENDS_AFTER_MS = 100;

type Store = PlayerServices['store'];

export function endFirstPlaybackCheck({getState, dispatch}: Store) {
  if (selectorIsCheckingFirstPlaybackTime(getState())) dispatch(setIsCheckingFirstPlaybackTime(false));
}

/** The viewer sees the episode: what waited for that, or covered it, ends. */
export function reportFirstFrame(store: Store) {
  markSeriesFirstFrame();
  markDeepLinkTTFFEnd();
  markEpisodeStartTTSEnd();
  const {dispatch} = store;
  if (selectorIsForceStartCurtainUp(store.getState())) {
    dispatch(setIsLoadingModalVisible(false));
    dispatch(setForceStartCurtainUp(false));
  }
  if (!selectorHasStartedPlaybackThisSession(store.getState()))
    dispatch(setHasStartedPlaybackThisSession(true));
  clock.after(FIRST_PLAYBACK_CHECK_ENDS_AFTER_MS, () => endFirstPlaybackCheck(store));
}
