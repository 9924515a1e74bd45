import {createSelector} from '@reduxjs/toolkit';

import {selectContinueWatchingSeries} from '#/features/library/history/continueWatchingSeries';
import {selectorUnopenedExclusiveContinuationId} from '#/state/catalogue/exclusiveTeaserSelectors';
import {selectorWatchHistoryIdsObject} from '#/state/library/watchHistorySelectors';

/** The series watched last that has something left to watch. */
export const selectContinueTileSeries = createSelector(
  selectContinueWatchingSeries,
  selectorWatchHistoryIdsObject,
  selectorUnopenedExclusiveContinuationId,
  (series, history, continuationId) =>
    series?.find(({videoId}) => videoId === continuationId || !history[videoId]?.finished),
);
