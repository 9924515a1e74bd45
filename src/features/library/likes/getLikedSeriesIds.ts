import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type LikedSeriesEntry} from '#/core/records/SavedSeriesEntry';
import {createRequest} from '#/core/store/createRequest';
import {getLikedSeriesIdsRequest} from '#/state/library/savedRequests';

import {isForCurrentUser} from '../isForCurrentUser';

export const getLikedSeriesIds = createRequest(
  getLikedSeriesIdsRequest,
  async ({userId}) => ({
    ids: await FirestoreService.getInnerDocuments<LikedSeriesEntry>('users', userId, 'likedSeries'),
  }),
  {errorId: ErrorIds.savedFetchLikedSeriesIdsFailed, condition: isForCurrentUser, retries: true},
);
