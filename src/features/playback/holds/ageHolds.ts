import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {dispatch} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {openModal} from '#/state/app/modalsSlice';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {
  selectorAgeConfirmedSeriesIds,
  selectorIsLoadingAgeConfirmedSeriesIds,
} from '#/state/profile/userSelectors';

import {type PlaybackHold} from './PlaybackHold';

/** A link names only the id, and the record may come later than the episodes. */
const selectIsUnread = (state: RootState, {name, videoId}: SeriesRecord) =>
  !name && !selectorSeriesById(state, videoId);

export const selectIsAgePending = (state: RootState, series: SeriesRecord) =>
  selectIsUnread(state, series) ||
  (Boolean(series.ageRestricted) && !selectorAgeConfirmedSeriesIds(state).includes(series.videoId));

/** Who confirmed before is not asked while that is still being read. */
export const ageConfirmationsLoadingHold: PlaybackHold = {
  name: 'it is not known yet whether to ask for the age',
  holds: (state, {series}) =>
    selectIsUnread(state, series) ||
    (selectIsAgePending(state, series) && selectorIsLoadingAgeConfirmedSeriesIds(state)),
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
