import {type ThunkAction, type UnknownAction} from '@reduxjs/toolkit';

import {ELanguage} from '#/core/constants/enumerations/ELanguage';
import {dispatch, getState} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {selectorHomeScreenId, selectorMainScreenCacheKey} from '#/state/home/mainScreenSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {getHomeContentKey} from './getHomeContentKey';
import {getHomeScreenId} from './remoteConfigGetters';

type Request<Argument = void> = (
  argument: Argument,
) => ThunkAction<unknown, RootState, undefined, UnknownAction>;

/** The features' requests that a change of configuration starts. */
export type ContentRequests = {
  getMainScreen: Request<string>;
  getNewSeries: Request<{language: ELanguage}>;
  getNewSeriesIds: Request;
  getWeeklyTopChartSeries: Request;
  getSavedSeriesIds: Request<{userId: string}>;
  getWatchHistory: Request<{userId: string}>;
  /** What campaign links lead to. */
  getPhKeys: Request<Record<string, never>>;
  /** Some of them may be hidden now. */
  getAllTags: Request;
  /** There as soon as the creator's channel is. */
  getKelvoranChannelSeries?: Request;
};

/** Brings what is on the screens in line with the configuration. The first rule that fits is the only one. */
export function reloadChangedContent(updatedKeys: readonly string[], requests: ContentRequests) {
  const state = getState();
  const language = selectorLanguage(state);
  const homeScreenIds = getHomeScreenId();
  const homeScreenId = homeScreenIds[language] || homeScreenIds[ELanguage.English];

  function reloadHome() {
    if (!homeScreenId) return;
    dispatch(requests.getMainScreen(homeScreenId));
    dispatch(requests.getNewSeries({language}));
    dispatch(requests.getNewSeriesIds());
    dispatch(requests.getWeeklyTopChartSeries());
  }

  if (updatedKeys.includes('home_screen_id')) {
    if (selectorHomeScreenId(state) !== homeScreenId) reloadHome();
  } else if (updatedKeys.includes('remove_content_data')) {
    reloadHome();
    const userId = selectorUser(state)?.userId;
    if (userId) {
      dispatch(requests.getSavedSeriesIds({userId}));
      dispatch(requests.getWatchHistory({userId}));
    }
    if (requests.getKelvoranChannelSeries) dispatch(requests.getKelvoranChannelSeries());
  } else if (updatedKeys.includes('main_screen_cache_key')) {
    if (selectorMainScreenCacheKey(state) !== getHomeContentKey()) reloadHome();
  }
}

/** The app has started without the server's configuration, and now it is there. */
export function reloadAllContent(requests: ContentRequests) {
  reloadChangedContent(['remove_content_data'], requests);
  dispatch(requests.getPhKeys({}));
  dispatch(requests.getAllTags());
}
