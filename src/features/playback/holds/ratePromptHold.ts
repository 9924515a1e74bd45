import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {AppConstants} from '#/core/constants/AppConstants';
import {EGlobalModals} from '#/core/constants/enumerations/EGlobalModals';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {dispatch} from '#/core/store/appStore';
import {isModalRegistered} from '#/navigation/modals/registeredModals';
import {openModal} from '#/state/app/modalsSlice';
import {selectorIsRateUsModalAlreadyShown} from '#/state/playback/playerSelectors';

import {type PlaybackHold} from './PlaybackHold';

/** Every so many episodes the viewer may rate the app. While the prompt is open, it holds as every modal does. */
export const ratePromptHold: PlaybackHold = {
  name: 'rating is offered',
  isOffer: true,
  holds: (state, {index}) =>
    (index + 1) % (appLaunchParamsUtils.rateUsEpisodeThreshold || AppConstants.RATE_US_EPISODE_THRESHOLD) ===
      0 &&
    !selectorIsRateUsModalAlreadyShown(state) &&
    isModalRegistered(EGlobalModals.NewRateUsModal),
  ask({series}) {
    dispatch(openModal({name: EGlobalModals.NewRateUsModal, data: {isFromPlayer: true}}));
    AnalyticsModule.getInstance().logEvent('rate_shown', {
      series: series.originalName || series.name,
    });
  },
};
