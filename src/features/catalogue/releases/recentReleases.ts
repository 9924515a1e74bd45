import {ONE_DAY_IN_MS} from '#/core/constants/time';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

const NEW_BADGE_WINDOW_DAYS = 30;

/** "stayTuned" and other texts that are no date are never recent. */
export function isRecentRelease(
  releaseDate: string | undefined,
  now: number,
  windowDays = NEW_BADGE_WINDOW_DAYS,
) {
  const releasedAt = Date.parse(releaseDate ?? '');
  return releasedAt <= now && releasedAt >= now - windowDays * ONE_DAY_IN_MS;
}

export const filterRecentReleaseIds = (
  series: readonly Pick<SeriesRecord, 'videoId' | 'releaseDate'>[],
  now: number,
) =>
  series
    .filter(({videoId, releaseDate}) => videoId && isRecentRelease(releaseDate, now))
    .map(({videoId}) => videoId);
