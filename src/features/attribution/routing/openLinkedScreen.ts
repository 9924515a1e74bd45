import {CommonActions} from '@react-navigation/native';

import {type ConversionData} from '#/core/records/ConversionData';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {Navigation, navigationRef} from '#/navigation/Navigation';
import {Home, Onboarding} from '#/navigation/Navigators';
import {selectorIsLoadingModalVisible} from '#/state/app/appSelectors';
import {setIsOpenedFromDeepLink, setPendingScreenRedirect} from '#/state/app/appSlice';
import {setKelvoranLinkLandingPending, setKelvoranTabEntryPlace} from '#/state/creator/kelvoranSlice';
import {selectorShowOnboarding} from '#/state/profile/userSelectors';
import {setOnboardingFinished, setOnboardingSeriesId} from '#/state/profile/userSlice';

import {LINK_PLAYER_PLACES} from '../attributionData';
import {clearConversionData} from './clearConversionData';

/** Leaves the screen for the tabs, which open it once they are in view. */
export const openLinkedScreen =
  (screen: string, {tvCode}: ConversionData) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const isCreatorTab = screen === Home.KELVORAN;
    const state = getState();
    dispatch(clearConversionData());
    dispatch(setIsOpenedFromDeepLink(true));
    // The creator's tab can wait for the end of onboarding, unless the viewer is about to pick a series.
    const isPicking =
      Navigation.getCurrentRouteName() === Onboarding.SERIES && !selectorIsLoadingModalVisible(state);
    if (isCreatorTab && selectorShowOnboarding(state) && !isPicking) {
      dispatch(setKelvoranLinkLandingPending(true));
      dispatch(setOnboardingSeriesId('onboarding'));
      return;
    }
    if (Navigation.getCurrentRouteName() !== screen) {
      dispatch(setPendingScreenRedirect({screen, ...(tvCode && {tvCode})}));
      if (isCreatorTab) dispatch(setKelvoranTabEntryPlace(LINK_PLAYER_PLACES.FIRST_SEEN));
    } else if (tvCode) navigationRef.dispatch(CommonActions.setParams({code: tvCode}));
    dispatch(setOnboardingFinished(true));
  };
