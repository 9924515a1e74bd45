/*
 * Carries out the redirect that a link has left pending: one thunk opens the player for a series,
 * the other a screen listed in DEEP_LINK_SCREENS. Both use up the redirect first, then call
 * comeToFront and navigate. In between, the screen thunk gives up on a target that is unknown or
 * absent, or on a modal or tab that is already shown. Only the player thunk writes to the ledger
 * of opened targets.
 */
import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type PendingPlayerRedirect, type PendingScreenRedirect} from '#/core/records/PendingRedirect';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {Navigation, navigationRef} from '#/navigation/Navigation';
import {Home, Series, Tabs} from '#/navigation/Navigators';
import {selectorAvailableHomeTopTabs} from '#/state/app/appSelectors';
import {clearPendingScreenRedirect, setCurrentTab, takePendingPlayerRedirect} from '#/state/app/appSlice';

import {comeToFront} from './comeToFront';
import {DEEP_LINK_SCREENS, type DeepLinkScreenTarget} from './deepLinkScreens';
import {markDeferredNavConsumed} from './deferredNavLedger';

const PLACE = 'OneLinkScreenDeepLink';

export const openPlayerRedirect =
  ({videoId, place, type, order, deferred}: PendingPlayerRedirect) =>
  (dispatch: AppDispatch) => {
    dispatch(takePendingPlayerRedirect());
    dispatch(comeToFront());
    // The source matters when a deferred link comes without a click time: a series marked
    // 'deferred' then counts as consumed, one marked 'live' doesn't.
    markDeferredNavConsumed(videoId, deferred ? 'deferred' : 'live');
    Navigation.navigate({
      routeName: Series.ROOT,
      params: {
        screen: Series.PLAYER,
        params: {
          series: {videoId},
          place,
          ...(type && {type}),
          ...(order && {order}),
          fromOnboardingOrDeepLink: true,
          fromAttributionLink: true,
        },
      },
    });
  };

/** Whatever comes of it, the redirect is used up. One that leads nowhere leaves no trace. */
export const openScreenRedirect =
  ({screen, tvCode}: PendingScreenRedirect) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(clearPendingScreenRedirect());
    const target = DEEP_LINK_SCREENS.get(screen);
    // The current route is the innermost one: while a top tab such as MOVIES is shown, the name is
    // MOVIES and not HOME.
    const isShown = Navigation.getCurrentRouteName() === screen;
    // A top tab that is already shown goes on: prompts are still set aside and the current tab is
    // still set, only the navigation is left out.
    if (!target || !exists(target, getState()) || (isShown && target.type !== 'homeTopTab')) return;

    dispatch(comeToFront());
    AnalyticsModule.getInstance().logEvent('section_shown', {place: PLACE, id: screen});
    if (target.type === 'modal') {
      const params = {place: PLACE, ...(tvCode && {code: tvCode})};
      Navigation.navigate({routeName: target.routeName, params});
      return;
    }
    if (target.type === 'tab') {
      Navigation.navigate({routeName: Tabs.ROOT, params: {screen: target.tabRoute}});
    } else if (!isShown) {
      const params = {screen: Tabs.HOME, params: {screen: target.topTabRoute}};
      Navigation.navigate({routeName: Tabs.ROOT, params});
    }
    // Top tabs lie within Home, so Home is the current tab for them.
    dispatch(setCurrentTab(target.type === 'tab' ? target.currentTab : 'Home'));
  };

/** This run may lack the screen: a tab can be switched off. */
function exists(target: DeepLinkScreenTarget, state: RootState) {
  const root = navigationRef.getRootState();
  // Without a root state the modal counts as absent, whereas a tab counts as present below.
  if (target.type === 'modal') return root?.routeNames.includes(target.routeName);
  if (target.type === 'tab') {
    // The tabs' own state is there only once their navigator has been drawn. Until then their
    // names are unknown and the tab is taken to exist.
    const tabs = root?.routes.find(({name}) => name === Tabs.ROOT)?.state?.routeNames;
    return !tabs || tabs.includes(target.tabRoute);
  }
  // If the availability isn't known, neither top tab opens.
  const available = selectorAvailableHomeTopTabs(state);
  return Boolean(
    target.topTabRoute === Home.MOVIES ? available?.moviesTabAvailable : available?.kelvoranTabAvailable,
  );
}
