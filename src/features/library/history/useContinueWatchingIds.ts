import {createSelector} from '@reduxjs/toolkit';

import {useAppSelector} from '#/core/store/hooks';
import {selectorUnopenedExclusiveContinuationId} from '#/state/catalogue/exclusiveTeaserSelectors';
import {selectorWatchHistoryIds} from '#/state/library/watchHistorySelectors';

const selectIds = createSelector(
  selectorWatchHistoryIds,
  selectorUnopenedExclusiveContinuationId,
  (ids, continuationId) =>
    continuationId ? [continuationId, ...ids.filter(id => id !== continuationId)] : ids,
);

/** The series to go on with. New episodes of a finished one lead. */
export const useContinueWatchingIds = () => useAppSelector(selectIds);
