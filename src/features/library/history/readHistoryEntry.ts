import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {hasErrorCode} from '#/core/documents/hasErrorCode';
import {type WatchHistoryRecord} from '#/core/records/WatchHistoryEntry';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {type ReadWatchHistoryEntry} from '#/state/library/watchHistoryRequests';

type SeriesOfUser = {userId: string; videoId: string};

/** Null: the series has no history. */
export async function readHistoryEntry({
  userId,
  videoId,
}: SeriesOfUser): Promise<ReadWatchHistoryEntry | null> {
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
