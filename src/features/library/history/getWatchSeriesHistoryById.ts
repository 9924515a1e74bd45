import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {hasErrorCode} from '#/core/documents/hasErrorCode';
import {type WatchHistoryRecord} from '#/core/records/WatchHistoryEntry';
import {createRequest} from '#/core/store/createRequest';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {
  getWatchSeriesHistoryByIdRequest,
  type ReadWatchHistoryEntry,
} from '#/state/library/watchHistoryRequests';
import {
  selectorIsWatchHistoryFullyLoaded,
  selectorWatchHistoryById,
} from '#/state/library/watchHistorySelectors';

/** What the viewer watched of a series, also when it lies beyond the pages read. */
export const getWatchSeriesHistoryById = createRequest(
  getWatchSeriesHistoryByIdRequest,
  async ({userId, videoId}, {getState}) => {
    if (!videoId) {
      crashReporter.recordError(new Error('Empty series id'), ErrorIds.watchHistoryEmptySeriesIdFailed);
      return null;
    }
    const held = selectorWatchHistoryById(getState(), videoId);
    if (held?.updatedAt) return held as ReadWatchHistoryEntry;
    return userId && !selectorIsWatchHistoryFullyLoaded(getState()) ? readEntry(userId, videoId) : null;
  },
);

async function readEntry(userId: string, videoId: string) {
  try {
    const entry = await FirestoreService.getInnerDocumentById<WatchHistoryRecord>(
      'continueWatching',
      userId,
      'series',
      videoId,
    );
    return entry && {...entry, id: videoId};
  } catch (error) {
    if (!hasErrorCode(error, 'unavailable'))
      crashReporter.recordError(error, ErrorIds.watchHistoryFetchWatchSeriesHistoryByIdFailed);
    throw error;
  }
}
