import {getToday} from '#/core/constants/time';
import {isPlainObject} from '#/core/isPlainObject';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {LocalStorageKeys} from '#/core/storage/LocalStorageKeys';

type Counter = 'bannerShown' | 'modalShown';
type DailyCounts = {date: string} & Partial<Record<Counter, number>>;

/** Yesterday's counts are as good as none. */
function readCounts(): DailyCounts {
  const date = getToday();
  const isTodays = (stored: unknown): stored is DailyCounts => isPlainObject(stored) && stored.date === date;
  return LocalStorage.getJson(LocalStorageKeys.MOVIE_PROMOTION_SHOW_COUNT, isTodays) ?? {date};
}

/** How often the movie promotion was shown today. */
export const getDailyShowCount = (counter: Counter) => readCounts()[counter] ?? 0;

export function incrementDailyShowCount(counter: Counter) {
  const counts = {...readCounts(), [counter]: getDailyShowCount(counter) + 1};
  LocalStorage.saveToStorage(LocalStorageKeys.MOVIE_PROMOTION_SHOW_COUNT, JSON.stringify(counts));
}
