import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {createRequest} from '#/core/store/createRequest';
import {getSeriesByIdsList} from '#/features/catalogue/series/getSeriesByIdsList';
import {getWatchHistoryRequest, type ReadWatchHistoryEntry} from '#/state/library/watchHistoryRequests';

import {isForCurrentUser} from '../isForCurrentUser';

const FIRST_PAGE_SIZE = 30;
const PAGE_SIZE = 10;

/** A page of the watched series, newest first. Their records follow by themselves. */
export const getWatchHistory = createRequest(
  getWatchHistoryRequest,
  async ({userId, lastVisible}, {dispatch}) => {
    const page = await FirestoreService.getDocumentsWithPagination<ReadWatchHistoryEntry>(
      {collectionName: 'continueWatching', docId: userId, subcollectionName: 'series'},
      lastVisible ? PAGE_SIZE : FIRST_PAGE_SIZE,
      lastVisible,
      {fieldPath: 'updatedAt', directionStr: 'desc'},
    );
    if (page.data.length) void dispatch(getSeriesByIdsList({seriesIds: page.data.map(({id}) => id)}));
    return {...page, isLoadMore: Boolean(lastVisible)};
  },
  {errorId: ErrorIds.watchHistoryFetchWatchHistoryFailed, condition: isForCurrentUser, retries: true},
);
