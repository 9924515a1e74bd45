import {getOnboardingLateAttributionVariant} from '#/analytics/remoteConfig/remoteConfigGetters';
import {EOnboardingLateAttributionVariant} from '#/core/constants/enumerations/EOnboardingLateAttributionVariant';
import {type ConversionData} from '#/core/records/ConversionData';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {selectorShowOnboarding} from '#/state/profile/userSelectors';
import {setOnboardingSeriesId} from '#/state/profile/userSlice';

import {getPersonalCollectionKey} from '../campaigns/campaignNames';

/** What a late link names waits for the end of onboarding, whose own pick decides on the first series. */
export const leaveToOnboarding =
  ({screen, deepLinkSeriesKey}: ConversionData) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const isOffered = getOnboardingLateAttributionVariant() !== EOnboardingLateAttributionVariant.A;
    const waits = deepLinkSeriesKey && (isOffered || getPersonalCollectionKey({deepLinkSeriesKey}));
    if ((screen || waits) && selectorShowOnboarding(getState()))
      dispatch(setOnboardingSeriesId('onboarding'));
  };
