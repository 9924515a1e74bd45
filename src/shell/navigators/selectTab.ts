import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getAiRecommendationsConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {getState} from '#/core/store/appStore';
import {type TabsParams} from '#/navigation/RouteParams';
import {selectorCurrentTab, selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {type CurrentTab} from '#/state/app/appSlice';
import {selectorAiMainScreenSeries} from '#/state/home/mainScreenSelectors';

export const CURRENT_TABS: Record<keyof TabsParams, CurrentTab> = {
  HOME: 'Home',
  EXPLORE: 'Explore',
  MY_LIST: 'My List',
  ME: 'Me Tab',
};

function getAiResult() {
  const state = getState();
  const showsAiSeries = selectorIsRemoteConfigInit(state) && getAiRecommendationsConfig().enableMainScreen;
  return showsAiSeries && selectorAiMainScreenSeries(state).length > 0 ? 'ai' : 'fallback';
}

/** My List reports itself, with what it shows. */
const getEventFields = (): Partial<Record<CurrentTab, Record<string, string>>> => ({
  Home: {type: 'Home', isUpdate: 'false', ai_result: getAiResult()},
  Explore: {type: 'Explore'},
  'Me Tab': {type: 'Profile'},
});

/** Reports a tab that was pressed. The store hears of it when the tab has been drawn: all screens would look first. */
export function selectTab(routeName: keyof TabsParams) {
  const tab = CURRENT_TABS[routeName];
  const place = selectorCurrentTab(getState());
  if (tab === place) return;
  const fields = getEventFields()[tab];
  if (fields) AnalyticsModule.getInstance().logEvent('section_shown', {id: tab, place, ...fields});
}
