import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {compareTexts} from '#/features/catalogue/series/compareTexts';
import {getReleaseDay, isKelvoranSeriesReleased} from '#/state/creator/releaseDays';

const TOP_LENGTH = 5;
/** Fewer are no chart. */
const LEAST_FOR_TOP = 3;
/** Behind every day. */
const NO_DAY = '~';

type Channel = {
  series: readonly SeriesRecord[];
  seriesIds: readonly string[];
  topSeriesIds: readonly string[];
  todayKey: string;
};

/** What the channel shows on a day. The channel's own order settles every tie. */
export function buildKelvoranLists({series, seriesIds, topSeriesIds, todayKey}: Channel) {
  const places = new Map(seriesIds.map((id, index) => [id, index]));
  const placeOf = ({videoId}: SeriesRecord) => places.get(videoId)!;
  const inOrder = series
    .filter(({videoId}) => places.has(videoId))
    .sort((one, other) => placeOf(one) - placeOf(other));
  const isReleased = (one: SeriesRecord) => isKelvoranSeriesReleased(one, todayKey);

  const released = inOrder
    .filter(isReleased)
    .sort((one, other) => compareTexts(getReleaseDay(other), getReleaseDay(one)));
  const upcoming = inOrder
    .filter(one => !isReleased(one))
    .sort((one, other) => compareTexts(getReleaseDay(one) ?? NO_DAY, getReleaseDay(other) ?? NO_DAY));
  const leaders = topSeriesIds.flatMap(id => released.find(({videoId}) => videoId === id) ?? []);
  const top =
    released.length < LEAST_FOR_TOP ? [] : [...new Set([...leaders, ...released])].slice(0, TOP_LENGTH);
  return {carousel: [...released, ...upcoming], released, upcoming, top};
}
