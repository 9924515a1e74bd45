import {EMPTY_LIST} from '#/core/store/emptyList';
import {type RootState} from '#/core/store/RootState';

export const selectorIsSeriesInRemindMe = (state: RootState, seriesId: string) =>
  state.Profile.remindMeSeriesIds.includes(seriesId);
export const selectorFindYourVibeTabSeries = (state: RootState, tabId: string) =>
  state.Profile.findYourVibeTabSeries[tabId] ?? EMPTY_LIST;
export const selectorFindYourVibeTabLoading = (state: RootState, tabId: string) =>
  state.Profile.findYourVibeTabLoading[tabId] ?? false;
