/*
 * Reads the viewer's liked series entries in one request, with no cursor or page size, unlike the
 * paged saved series. `isForCurrentUser` is handed on as the request's condition.
 */
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type LikedSeriesEntry} from '#/core/records/SavedSeriesEntry';
import {createRequest} from '#/core/store/createRequest';

import {isForCurrentUser} from '../rules/isForCurrentUser';
import {getLikedSeriesIdsRequest} from '../state/savedRequests';

export const getLikedSeriesIds = createRequest(
  getLikedSeriesIdsRequest,
  async ({userId}) => ({
    ids: await FirestoreService.getInnerDocuments<LikedSeriesEntry>('users', userId, 'likedSeries'),
  }),
  {errorId: ErrorIds.savedFetchLikedSeriesIdsFailed, condition: isForCurrentUser},
);
