import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {dispatch} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {openModal} from '#/state/app/modalsSlice';
import {
  selectorAgeConfirmedSeriesIds,
  selectorIsLoadingAgeConfirmedSeriesIds,
} from '#/state/profile/userSelectors';

import {type PlaybackHold} from './PlaybackHold';

export const selectIsAgePending = (state: RootState, {ageRestricted, videoId}: SeriesRecord) =>
  Boolean(ageRestricted) && !selectorAgeConfirmedSeriesIds(state).includes(videoId);

/** Who confirmed before is not asked while that is still being read. */
export const ageConfirmationsLoadingHold: PlaybackHold = {
  name: 'age confirmations are loading',
  holds: (state, {series}) =>
    selectIsAgePending(state, series) && selectorIsLoadingAgeConfirmedSeriesIds(state),
};

export const ageConfirmationHold: PlaybackHold = {
  name: 'age is not confirmed',
  holds: (state, {series}) => selectIsAgePending(state, series),
  ask() {
    dispatch(openModal({name: EPlayerModals.AgeConfirmationModal}));
    AnalyticsModule.getInstance().logEvent('question_shown', {
      id: 'adult_content_notice',
      text: 'Adult Content Notice',
      option: 'Cancel / Confirm',
      type: 'option',
    });
  },
};
