import {type RootState} from '#/core/store/RootState';
import {getServerNow} from '#/state/app/getServerNow';

import {
  getPendingExclusiveTeaser,
  getUnopenedContinuationId,
  isExclusiveContinuationOut,
  isExclusiveReleaseDay,
} from './exclusiveTeaserRules';

export const selectorExclusiveTeaser = (state: RootState) => state.ExclusiveTeaser.teaser;
export const selectorIsExclusiveTeaserAccountRestored = (state: RootState) =>
  state.ExclusiveTeaser.isAccountRestored;

export const selectorExclusiveTeaserRelease = (state: RootState, seriesId: string) =>
  state.ExclusiveTeaser.teaser?.releases[seriesId] ?? null;
export function selectorIsExclusiveTeaserReleasePending(state: RootState, seriesId: string) {
  const release = selectorExclusiveTeaserRelease(state, seriesId);
  return release !== null && !isExclusiveContinuationOut(release, getServerNow(state));
}
export const selectorIsExclusiveContinuationOut = (state: RootState, seriesId: string) =>
  isExclusiveContinuationOut(selectorExclusiveTeaserRelease(state, seriesId), getServerNow(state));
export function selectorIsExclusiveReleaseDay(state: RootState, seriesId: string) {
  const release = selectorExclusiveTeaserRelease(state, seriesId);
  return release !== null && isExclusiveReleaseDay(release, getServerNow(state));
}
export const selectorPendingExclusiveContinuationId = (state: RootState) =>
  getPendingExclusiveTeaser(state.ExclusiveTeaser.teaser?.releases, getServerNow(state))?.seriesId ?? null;
export const selectorUnopenedExclusiveContinuationId = (state: RootState) =>
  getUnopenedContinuationId(state.ExclusiveTeaser.teaser?.releases, getServerNow(state));
