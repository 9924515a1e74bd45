import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type WatchHistoryEpisode} from '#/core/records/WatchHistoryEntry';
import {createRequest} from '#/core/store/createRequest';
import {getWatchEpisodesHistoryRequest} from '#/state/library/watchHistoryRequests';

/** The episode of a series that was watched last. */
export const getWatchEpisodesHistory = createRequest(
  getWatchEpisodesHistoryRequest,
  async ({userId, videoId}) => ({
    videoId,
    episodes: await FirestoreService.getNestedDocuments<WatchHistoryEpisode>(
      'continueWatching',
      userId,
      'series',
      videoId,
      'episodes',
      {fieldPath: 'updatedAt', directionStr: 'desc'},
      null,
      1,
      true,
    ),
  }),
  {errorId: ErrorIds.watchHistoryFetchWatchEpisodesHistoryFailed},
);
