import {ErrorIds} from '#/core/constants/ErrorIds';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {documentDatabase} from '#/platform/services';
import {selectorUser} from '#/state/profile/userSelectors';
import {addAgeConfirmedSeriesId} from '#/state/profile/userSlice';

/** The viewer may watch at once; the account learns of it as soon as it can. */
export const confirmSeriesAge =
  (seriesId: string) => async (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(addAgeConfirmedSeriesId(seriesId));
    const userId = selectorUser(getState())?.userId;
    if (!userId) return;
    try {
      await documentDatabase.doc(`users/${userId}/ageConfirmedSeriesIds/${seriesId}`).set({id: seriesId});
    } catch (error) {
      crashReporter.recordError(error, ErrorIds.userConfirmSeriesAgeFailed);
    }
  };
