import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {createRequest} from '#/core/store/createRequest';
import {getAgeConfirmedSeriesIdsRequest} from '#/state/profile/userRequests';

export const getAgeConfirmedSeriesIds = createRequest(
  getAgeConfirmedSeriesIdsRequest,
  async ({userId}) => {
    const documents = await FirestoreService.getInnerDocuments('users', userId, 'ageConfirmedSeriesIds');
    return documents.map(({id}) => id);
  },
  {errorId: ErrorIds.userGetAgeConfirmedSeriesIdsFailed, retries: true},
);
