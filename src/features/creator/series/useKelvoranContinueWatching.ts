import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type WatchHistoryEntry} from '#/core/records/WatchHistoryEntry';
import {useAppSelector} from '#/core/store/hooks';
import {compareTexts} from '#/features/catalogue/series/compareTexts';
import {selectorWatchHistoryIdsObject} from '#/state/library/watchHistorySelectors';

type Histories = Partial<Record<string, WatchHistoryEntry>>;

/** The series that the viewer is in the middle of, the last one first. */
function pickContinueWatching(series: readonly SeriesRecord[], histories: Histories) {
  const updatedAt = ({videoId}: SeriesRecord) => histories[videoId]?.updatedAt;
  return series
    .filter(({videoId}) => histories[videoId] && !histories[videoId].finished)
    .sort((one, other) => compareTexts(updatedAt(other), updatedAt(one)));
}

export const useKelvoranContinueWatching = (series: readonly SeriesRecord[]) =>
  pickContinueWatching(series, useAppSelector(selectorWatchHistoryIdsObject));
