import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {createRequest} from '#/core/store/createRequest';
import {saveEmailConfirmationModalShownRequest} from '#/state/engagement/engagementRequests';
import {setUser} from '#/state/profile/userSlice';

/** The viewer's other devices don't ask again. */
export const saveEmailConfirmationModalShown = createRequest(
  saveEmailConfirmationModalShownRequest,
  async ({userId}, {dispatch}) => {
    const shown = {isEmailConfirmationModalShown: true};
    await FirestoreService.actionDocument('users', userId, shown);
    dispatch(setUser({userId, ...shown}));
  },
  {errorId: ErrorIds.userSaveEmailConfirmationModalShownFailed, retries: true},
);
