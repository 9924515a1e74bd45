import {CommonActions} from '@react-navigation/native';

import {markDeepLinkTTFFStart} from '#/analytics/spans/marks';
import {type ConversionData} from '#/core/records/ConversionData';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {isDeepLinkScreen} from '#/navigation/links/deepLinkScreens';
import {isDeferredRedirectConsumed} from '#/navigation/links/deferredNavLedger';
import {Navigation, navigationRef} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {setPendingPlayerRedirect, setPendingScreenRedirect} from '#/state/app/appSlice';
import {selectorPhKeys} from '#/state/catalogue/seriesSelectors';
import {selectorShowOnboarding} from '#/state/profile/userSelectors';
import {setConversionData, setOnboardingFinished, setOnboardingSeriesId} from '#/state/profile/userSlice';

import {LINK_PLAYER_PLACES} from '../attributionData';
import {isDeferredConversionData} from '../conversionDataRules';
import {findPhKeyMatch} from '../links/findPhKeyMatch';

/** What stays of a record that was dealt with. */
const CLEARED: ConversionData = {
  adName: null,
  adSet: null,
  adGroup: null,
  utmCampaign: null,
  ps: null,
  series_id: null,
  deepLinkSeriesKey: null,
  clickTimestamp: null,
  screen: null,
  tvCode: null,
  isClipboardFallback: false,
  isFetcherFallback: false,
  isInstallConversion: false,
};

export const clearConversionData = () => setConversionData(CLEARED);

function resolvePlace({isFetcherFallback, isClipboardFallback}: ConversionData, isFirstSeen: boolean) {
  if (isFetcherFallback) return LINK_PLAYER_PLACES.APPSFLYER_FETCHER;
  if (isClipboardFallback) return LINK_PLAYER_PLACES.CLIPBOARD;
  return isFirstSeen ? LINK_PLAYER_PLACES.FIRST_SEEN : LINK_PLAYER_PLACES.RUNNING_INSTALL;
}

/** A link that is tapped twice must not bring the player back when the viewer leaves it. */
function isInPlayer(videoId: string) {
  const route = Navigation.getCurrentRoute();
  return route?.name === Series.PLAYER && (route.params as PlayerRouteParams).series.videoId === videoId;
}

/**
 * Leaves the screen or the series that a record names for the navigators, which go there once the tabs are in
 * view. A record that names neither, or a series by a key that isn't known yet, stays pending.
 */
export const routeConversionData =
  (record: ConversionData) => (dispatch: AppDispatch, getState: () => RootState) => {
    const state = getState();
    const isFirstSeen = selectorShowOnboarding(state);
    const {screen, tvCode} = record;
    if (screen && isDeepLinkScreen(screen)) {
      if (Navigation.getCurrentRouteName() !== screen) {
        dispatch(setPendingScreenRedirect({screen, ...(tvCode && {tvCode})}));
      } else if (tvCode) navigationRef.dispatch(CommonActions.setParams({code: tvCode}));
      if (isFirstSeen) dispatch(setOnboardingFinished(true));
      dispatch(clearConversionData());
      return;
    }

    const phKeys = selectorPhKeys(state);
    const {adName, adSet, adGroup, utmCampaign, deepLinkSeriesKey} = record;
    const names = [adName, adSet, adGroup, utmCampaign, deepLinkSeriesKey];
    const videoId = record.series_id || findPhKeyMatch(phKeys, names)?.[1];
    if (!videoId) return;

    const deferred = isDeferredConversionData(record);
    // Some campaigns lead to Home, not to a series.
    if (videoId === phKeys?.mainscreen) dispatch(setOnboardingFinished(true));
    else if (!isInPlayer(videoId) && !isDeferredRedirectConsumed(videoId, deferred, record.clickTimestamp)) {
      const place = resolvePlace(record, isFirstSeen);
      markDeepLinkTTFFStart(videoId, isFirstSeen, place);
      dispatch(setPendingPlayerRedirect({videoId, place, deferred}));
      dispatch(setOnboardingSeriesId(videoId));
    }
    dispatch(clearConversionData());
  };
