import {createSelector} from '@reduxjs/toolkit';

import {useAppSelector} from '#/core/store/hooks';
import {selectorUnopenedExclusiveContinuationId} from '#/state/catalogue/exclusiveTeaserSelectors';
import {selectorWatchHistoryIds} from '#/state/library/watchHistorySelectors';

/** The series to go on with. New episodes of a finished one lead. */
export const selectContinueWatchingIds = createSelector(
  selectorWatchHistoryIds,
  selectorUnopenedExclusiveContinuationId,
  (ids, continuationId) =>
    continuationId ? [continuationId, ...ids.filter(id => id !== continuationId)] : ids,
);

export const useContinueWatchingIds = () => useAppSelector(selectContinueWatchingIds);
