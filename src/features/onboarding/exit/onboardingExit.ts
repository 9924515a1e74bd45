import {getOnboardingLateAttributionVariant} from '#/analytics/remoteConfig/remoteConfigGetters';
import {AppConstants} from '#/core/constants/AppConstants';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {LINK_PLAYER_PLACES} from '#/features/attribution/attributionData';
import {handleAdditionalAttribution} from '#/features/attribution/late/handleAdditionalAttribution';
import {isKelvoranChannelSeries} from '#/features/catalogue/series/isKelvoranChannelSeries';
import {markDeferredNavConsumed} from '#/navigation/links/deferredNavLedger';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {selectorOnboardingLateAttribution} from '#/state/app/appSelectors';
import {
  setIsPersonalCollectionLanding,
  setPendingHomeGenre,
  setPendingPlayerRedirect,
} from '#/state/app/appSlice';
import {
  selectorHasPersonalCollection,
  selectorPersonalCollectionSeriesIds,
  selectorSessionCounter,
} from '#/state/profile/userSelectors';
import {setLastEngagementModalOpenedSession, setOnboardingSeriesId} from '#/state/profile/userSlice';

import {finishOnboarding, startHeldLateAttributionSeries} from './heldSeries';

type GetState = () => RootState;

/** The series that is to start by itself once nothing else is on the way. */
export function selectSeriesToStart(state: RootState) {
  const held = selectorOnboardingLateAttribution(state);
  return getOnboardingLateAttributionVariant() === 'C' ? held : null;
}

/** Leaves onboarding for a series of the pick. `index` is its place there, from 0. `order` is the episode to start with. */
export const navigateAfterOnboarding =
  (series: RecommendedSeries, index: number, order?: number) =>
  (dispatch: AppDispatch, getState: GetState) => {
    void handleAdditionalAttribution();
    const {videoId} = series;
    const held = selectorOnboardingLateAttribution(getState());
    const isHeld = held?.seriesId === videoId;
    const place = isHeld ? LINK_PLAYER_PLACES.ONBOARDING_REC : 'onboarding';
    // The tabs know what to do with a link to a series that may not be out yet.
    const isForTabs = isHeld && isKelvoranChannelSeries(videoId);
    if (!isForTabs) {
      const params = {
        series,
        place,
        placeId: index + 1,
        ...(order && {order}),
        fromOnboardingOrDeepLink: true,
        fromAttributionLink: isHeld || selectorPersonalCollectionSeriesIds(getState()).includes(videoId),
      };
      Navigation.navigate({routeName: Series.ROOT, params: {screen: Series.PLAYER, params}});
    }
    if (isHeld && !isForTabs) markDeferredNavConsumed(videoId, held.deferred ? 'deferred' : 'live');
    dispatch(setOnboardingSeriesId(videoId));
    dispatch(finishOnboarding());
    if (isForTabs)
      dispatch(setPendingPlayerRedirect({videoId, place, deferred: held.deferred, isFirst: true}));
  };

/** Leaves onboarding for Home, or for the series that waits to start. Tells whether it was Home. */
export const leaveWithoutSeries = () => (dispatch: AppDispatch, getState: GetState) => {
  void handleAdditionalAttribution();
  const held = selectSeriesToStart(getState());
  if (held) {
    dispatch(startHeldLateAttributionSeries(held));
    return false;
  }
  if (selectorHasPersonalCollection(getState())) {
    dispatch(setPendingHomeGenre(AppConstants.PERSONAL_COLLECTION_GENRE));
    dispatch(setIsPersonalCollectionLanding(true));
    dispatch(setLastEngagementModalOpenedSession(selectorSessionCounter(getState())));
  }
  dispatch(finishOnboarding());
  return true;
};
