/*
 * Drops series that are gold exclusive, listed for removal by their video id, or excluded by
 * either of their ids; the rest keep their order.
 */
import {type SeriesRecord} from '#/core/records/SeriesRecord';

type Exclusions = {excludedIds: ReadonlySet<string>; removeContentIds: readonly string[]};

export const filterRecommendedSeries = (
  series: readonly SeriesRecord[],
  {excludedIds, removeContentIds}: Exclusions,
) =>
  series.filter(
    ({videoId, id, isGoldExclusive}) =>
      !isGoldExclusive &&
      !removeContentIds.includes(videoId) &&
      !excludedIds.has(videoId) &&
      !excludedIds.has(id),
  );
