import {ErrorIds} from '#/core/constants/ErrorIds';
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

import {readHistoryEntry} from './readHistoryEntry';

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
    return userId && !selectorIsWatchHistoryFullyLoaded(getState())
      ? readHistoryEntry({userId, videoId})
      : null;
  },
  {retries: false},
);
