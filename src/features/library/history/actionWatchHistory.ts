import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {createRequest} from '#/core/store/createRequest';
import {arrayUnion} from '#/platform/documents/fieldValues';
import {actionWatchHistoryRequest} from '#/state/library/watchHistoryRequests';

/** Writes the progress of an episode and of its series, both or neither. */
export const actionWatchHistory = createRequest(
  actionWatchHistoryRequest,
  async ({mainCollection, subCollection, nestedCollection, finishedEpisodePosition}) => {
    const finished =
      finishedEpisodePosition === undefined ? {} : {finishedEpisodes: arrayUnion(finishedEpisodePosition)};
    await FirestoreService.actionBatchDocuments(
      mainCollection,
      {...subCollection, data: {...subCollection.data, ...finished}, isUpdate: false, isMerge: true},
      nestedCollection,
    );
  },
  {errorId: ErrorIds.watchHistoryActionWatchHistoryFailed, retries: false},
);
