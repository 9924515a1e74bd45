import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getExploreV2Data} from '#/analytics/remoteConfig/remoteConfigGetters';
import {dispatch, getState} from '#/core/store/appStore';
import {clock, type CancelTimer} from '#/platform/clock/clock';
import {
  selectorExploreForYouEnabled,
  selectorExploreIsFirstPageFetching,
} from '#/state/discovery/exploreSelectors';
import {
  pauseExploreForFeedSwap,
  setExploreForYouEnabled,
  setExploreIsPaused,
} from '#/state/discovery/exploreSlice';

import {getExploreFeed} from '../loading/getExploreFeed';
import {runForYouActivation} from './forYouMotion';

const SETTLES_AFTER_MS = 400;

/** Taps that follow each other quickly count as one; what they started from decides whether anything changed. */
let pending: {cancel: CancelTimer; startedFrom: boolean} | undefined;
let isFeedHeld = false;

export function toggleForYou() {
  const old = selectorExploreForYouEnabled(getState());
  const isOn = !old;
  pending?.cancel();
  AnalyticsModule.getInstance().logEvent('question_answered', {
    place: 'Explore',
    id: 'explore_refresh',
    option: 'toggle',
  });
  runForYouActivation(isOn);
  isFeedHeld = true;
  dispatch(pauseExploreForFeedSwap());
  dispatch(setExploreForYouEnabled(isOn));
  commitLater(isOn, pending?.startedFrom ?? old);
}

function commitLater(isOn: boolean, startedFrom: boolean) {
  pending = {startedFrom, cancel: clock.after(SETTLES_AFTER_MS, () => void commit(isOn, startedFrom))};
}

async function commit(isOn: boolean, startedFrom: boolean) {
  pending = undefined;
  if (isOn === startedFrom) return releaseFeed();
  if (selectorExploreIsFirstPageFetching(getState())) return commitLater(isOn, startedFrom);
  const excludeCurrentFeed = isOn || getExploreV2Data().variant === 'B';
  await dispatch(getExploreFeed({page: 0, excludeCurrentFeed}));
  releaseFeed();
}

function releaseFeed() {
  if (isFeedHeld) dispatch(setExploreIsPaused(false));
  isFeedHeld = false;
}
