import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {whileOnline} from '#/core/network/whileOnline';
import {createRequest} from '#/core/store/createRequest';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {updateHasOptedOutOfSaleOrSharingRequest} from '#/state/profile/userRequests';
import {setHasSeenUpdatedPoliciesModalRequest} from '#/state/support/supportRequests';

const errorId = ErrorIds.userUpdateHasOptedOutOfSaleOrSharingFailed;

/** Whether the viewer's data may be sold or shared. */
export const updateHasOptedOutOfSaleOrSharing = createRequest(
  updateHasOptedOutOfSaleOrSharingRequest,
  async ({userId, hasOptedOutOfSaleOrSharing}) => {
    const written = FirestoreService.actionDocument('users', userId, {hasOptedOutOfSaleOrSharing});
    if ((await whileOnline(written)) === 'offline')
      written.catch(error => crashReporter.recordError(error, errorId));
    return hasOptedOutOfSaleOrSharing;
  },
  {errorId, retries: false},
);

/** The viewer has answered the question about the updated terms. */
export const setHasSeenUpdatedPoliciesModal = createRequest(
  setHasSeenUpdatedPoliciesModalRequest,
  ({userId}) => FirestoreService.actionDocument('users', userId, {hasSeenUpdatedPoliciesModal: true}),
  {errorId: ErrorIds.userSetHasSeenUpdatedPoliciesModalFailed, retries: false},
);
