import i18next from 'i18next';

import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {whileOnline} from '#/core/network/whileOnline';
import {createRequest} from '#/core/store/createRequest';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {getSeriesById} from '#/features/catalogue/series/getSeriesById';
import {clock} from '#/platform/clock/clock';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {actionSavedSeriesRequest} from '#/state/library/savedRequests';
import {selectorHasSeenMyListTabTooltip} from '#/state/library/savedSelectors';
import {setMyListTabTooltipRequestedAt, setShouldShowMyListTabTooltip} from '#/state/library/savedSlice';
import {toast} from '#/ui/toasts/toast';

/** Puts a series on My List, or takes it away. */
export const actionSavedSeries = createRequest(
  actionSavedSeriesRequest,
  async (asked, {dispatch}) => {
    const {userId, id, isDelete} = asked;
    const entry = {id, addedAt: new Date(clock.now()).toISOString()};
    const path = ['users', userId, 'savedSeries'] as const;
    const writing = FirestoreService.actionInnerDocument(...path, entry, isDelete, false, id);
    await whileOnline(writing);
    hapticFeedbackLight();
    if (!isDelete) dispatch(confirmSaving(asked));
    await writing;
    return {...entry, isDelete};
  },
  {errorId: ErrorIds.savedActionSavedSeriesFailed, retries: false},
);

type Saving = Parameters<typeof actionSavedSeriesRequest.pending>[0];

const confirmSaving =
  ({id, disableMyListTooltip, toastTopOffset = 65, toastSubtitle}: Saving) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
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
    if (disableMyListTooltip || selectorHasSeenMyListTabTooltip(getState())) return;
    dispatch(setMyListTabTooltipRequestedAt(clock.now()));
    dispatch(setShouldShowMyListTabTooltip(true));
  };
