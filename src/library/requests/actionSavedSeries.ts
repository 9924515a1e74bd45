/*
 * Writes the change to the viewer's saved series first, and only then gives feedback. Adding a
 * series also shows a toast, loads the series if the store lacks it, and may ask for the My List
 * tooltip. If the write fails, none of this happens.
 */
import i18next from 'i18next';

import {getSeriesById} from '#/catalogue/requests/getSeriesById';
import {selectorSeriesById} from '#/catalogue/state/seriesSelectors';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {hapticFeedbackLight} from '#/core/services/hapticFeedback';
import {createRequest} from '#/core/store/createRequest';
import {clock} from '#/platform/clock/clock';
import {toast} from '#/ui/toasts/toast';

import {actionSavedSeriesRequest} from '../state/savedRequests';
import {selectorHasSeenMyListTabTooltip} from '../state/savedSelectors';
import {setMyListTabTooltipRequestedAt, setShouldShowMyListTabTooltip} from '../state/savedSlice';

/** Puts a series on My List, or takes it away. */
export const actionSavedSeries = createRequest(
  actionSavedSeriesRequest,
  async (asked, {dispatch, getState}) => {
    const {userId, id, isDelete, disableMyListTooltip, toastTopOffset = 65, toastSubtitle} = asked;
    const entry = {id, addedAt: new Date(clock.now()).toISOString()};
    await FirestoreService.actionInnerDocument('users', userId, 'savedSeries', entry, isDelete, false, id);
    hapticFeedbackLight();
    // Taking a series away ends here, with the haptic as its only feedback.
    if (isDelete) return {...entry, isDelete};

    // Not awaited: the toast needn't wait for the series, and a failure there doesn't undo the
    // saving.
    if (!selectorSeriesById(getState(), id)) void dispatch(getSeriesById({seriesId: id}));
    toast.show({
      type: 'success',
      text1: i18next.t('addedToMyList'),
      text2: toastSubtitle,
      position: 'top',
      topOffset: toastTopOffset,
      autoHide: true,
      visibilityTime: AppConstants.ADDED_TO_MY_LIST_TOAST_VISIBILITY_TIME,
    });
    // Callers can suppress the tooltip, and a viewer who has seen it doesn't get it again. The
    // time of the request is set before the flag that shows it.
    if (!disableMyListTooltip && !selectorHasSeenMyListTabTooltip(getState())) {
      dispatch(setMyListTabTooltipRequestedAt(clock.now()));
      dispatch(setShouldShowMyListTabTooltip(true));
    }
    return {...entry, isDelete};
  },
  {errorId: ErrorIds.savedActionSavedSeriesFailed},
);
