import {markDeepLinkTTFFStart} from '#/analytics/spans/marks';
import {type AppDispatch} from '#/core/store/RootState';
import {LINK_PLAYER_PLACES} from '#/features/attribution/attributionData';
import {
  type OnboardingLateAttribution,
  setOnboardingLateAttribution,
  setPendingPlayerRedirect,
} from '#/state/app/appSlice';
import {setOnboardingFinished, setOnboardingSeriesId} from '#/state/profile/userSlice';

/** The tabs take the place of onboarding. Whatever was held for its end is used up. */
export const finishOnboarding = () => (dispatch: AppDispatch) => {
  dispatch(setOnboardingFinished(true));
  dispatch(setOnboardingLateAttribution(null));
};

/** Ends onboarding with the series that a link brought meanwhile: the tabs open it as soon as they are there. */
export const startHeldLateAttributionSeries =
  ({seriesId, deferred}: OnboardingLateAttribution) =>
  (dispatch: AppDispatch) => {
    const place = LINK_PLAYER_PLACES.FORCE_START;
    markDeepLinkTTFFStart(seriesId, true, place);
    dispatch(setOnboardingSeriesId(seriesId));
    dispatch(finishOnboarding());
    dispatch(setPendingPlayerRedirect({videoId: seriesId, place, deferred, isFirst: true}));
  };
