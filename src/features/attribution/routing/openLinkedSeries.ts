import {markDeepLinkTTFFStart} from '#/analytics/spans/marks';
import {type ConversionData} from '#/core/records/ConversionData';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {getSeriesById} from '#/features/catalogue/series/getSeriesById';
import {setMarketingSeries} from '#/features/catalogue/series/setMarketingSeries';
import {applyLinkContentFlow} from '#/features/identity/account/attributionDocument';
import {isDeferredRedirectConsumed} from '#/navigation/links/deferredNavLedger';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {setIsOpenedFromDeepLink, setPendingPlayerRedirect} from '#/state/app/appSlice';
import {selectorShowOnboarding} from '#/state/profile/userSelectors';
import {setOnboardingSeriesId} from '#/state/profile/userSlice';

import {LINK_PLAYER_PLACES} from '../attributionData';
import {isDeferredConversionData} from '../conversionDataRules';
import {clearConversionData} from './clearConversionData';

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

/** Leaves the series for the tabs, which open it once they are in view. */
export const openLinkedSeries =
  (record: ConversionData, videoId: string) => (dispatch: AppDispatch, getState: () => RootState) => {
    const isFirstSeen = selectorShowOnboarding(getState());
    const deferred = isDeferredConversionData(record);
    if (!isInPlayer(videoId) && !isDeferredRedirectConsumed(videoId, deferred, record.clickTimestamp)) {
      const place = resolvePlace(record, isFirstSeen);
      const {order} = record;
      markDeepLinkTTFFStart(videoId, isFirstSeen, place);
      dispatch(setIsOpenedFromDeepLink(true));
      const isFirst = isFirstSeen || deferred;
      dispatch(setPendingPlayerRedirect({videoId, place, deferred, isFirst, ...(order && {order})}));
      dispatch(setOnboardingSeriesId(videoId));
      if (isFirstSeen || !deferred) void dispatch(followKind(videoId));
    }
    dispatch(clearConversionData());
  };

const followKind = (seriesId: string) => async (dispatch: AppDispatch) => {
  const end = await dispatch(getSeriesById({seriesId}));
  if (!getSeriesById.fulfilled.match(end) || !end.payload) return;
  dispatch(applyLinkContentFlow(end.payload));
  void dispatch(setMarketingSeries({series: end.payload}));
};
