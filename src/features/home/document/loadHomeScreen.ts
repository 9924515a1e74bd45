/*
 * Requests the configured home document and, if needed, the tags, then the weekly top chart once
 * the document is there. Without a configured id it does nothing.
 */
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {getAllTags} from '#/features/catalogue/tags/getAllTags';
import {selectorTagsWasRequestedOnOnboarding} from '#/state/app/appSelectors';
import {setTagsWasRequestedOnOnboarding} from '#/state/app/appSlice';
import {selectorAllTags} from '#/state/catalogue/tagsSelectors';

import {getWeeklyTopChartSeries} from '../ranking/getTopChartSeries';
import {selectConfiguredHomeScreenId} from './dueHomeScreen';
import {getMainScreen} from './getMainScreen';

/** Loads the configured home document with the lists that hang on it. */
export const loadHomeScreen = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const mainScreenId = selectConfiguredHomeScreenId(getState());
  if (!mainScreenId) return;
  // Awaited only at the end, so that the tags load alongside.
  const loading = dispatch(getMainScreen(mainScreenId));
  if (!selectorTagsWasRequestedOnOnboarding(getState()) || !selectorAllTags(getState()).length)
    void dispatch(getAllTags());
  // The flag spares one load the tags; the next load asks for them again.
  dispatch(setTagsWasRequestedOnOnboarding(false));

  // The chart is left out when the document fails.
  if (getMainScreen.fulfilled.match(await loading)) void dispatch(getWeeklyTopChartSeries());
};
