/*
 * Loads the home document and, around it, the lists that Home needs. New series and tags start
 * alongside the document, while the exclusives are cleared and the charts and new ids requested
 * only once it has arrived.
 */
import {selectorTagsWasRequestedOnOnboarding} from '#/app/state/appSelectors';
import {setTagsWasRequestedOnOnboarding} from '#/app/state/appSlice';
import {getAllTags} from '#/catalogue/requests/getAllTags';
import {selectorAllTags} from '#/catalogue/state/tagsSelectors';
import {selectorLanguage} from '#/core/state/languageSelectors';
import {type AppDispatch, type RootState} from '#/core/store/RootState';

import {selectConfiguredHomeScreenId} from '../rules/dueHomeScreen';
import {clearExclusiveSeries} from '../state/mainScreenSlice';
import {getMainScreen} from './getMainScreen';
import {getNewSeries} from './getNewSeries';
import {getNewSeriesIds} from './getNewSeriesIds';
import {getWeeklyTopChartSeries} from './getTopChartSeries';

/** Loads the configured home document with the lists that hang on it. */
export const loadHomeScreen = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const mainScreenId = selectConfiguredHomeScreenId(getState());
  if (!mainScreenId) return;
  const loading = dispatch(getMainScreen(mainScreenId));
  void dispatch(getNewSeries({language: selectorLanguage(getState())}));
  // Tags are skipped only if onboarding has asked for them and some are there. The flag is reset
  // after this check, so it spares one load at most.
  if (!selectorTagsWasRequestedOnOnboarding(getState()) || !selectorAllTags(getState()).length)
    void dispatch(getAllTags());
  dispatch(setTagsWasRequestedOnOnboarding(false));

  // After a failed load the exclusive series already held stay as they are.
  if (!getMainScreen.fulfilled.match(await loading)) return;
  dispatch(clearExclusiveSeries());
  void dispatch(getWeeklyTopChartSeries());
  void dispatch(getNewSeriesIds());
};
