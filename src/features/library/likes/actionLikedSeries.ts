import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {createRequest} from '#/core/store/createRequest';
import {actionLikedSeriesRequest} from '#/state/library/savedRequests';

export const actionLikedSeries = createRequest(
  actionLikedSeriesRequest,
  async ({userId, id, isDelete}) => {
    await FirestoreService.actionInnerDocument('users', userId, 'likedSeries', {id}, isDelete, false, id);
    return {id, isDelete};
  },
  {errorId: ErrorIds.savedActionLikedSeriesFailed, retries: false},
);
