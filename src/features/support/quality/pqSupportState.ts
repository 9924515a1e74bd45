import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {createRequest} from '#/core/store/createRequest';
import {updatePqSupportStateRequest} from '#/state/support/supportRequests';

/** Keeps with the account when the form and the support chat met the viewer. */
export const updatePqSupportState = createRequest(
  updatePqSupportStateRequest,
  async ({state, userId}) => {
    const fields = Object.entries(state).map(([key, value]) => [`pqSupport.${key}`, value]);
    await FirestoreService.actionDocument('users', userId, Object.fromEntries(fields));
    return state;
  },
  {errorId: ErrorIds.pqFormWriteSupportStateFailed, retries: false},
);
