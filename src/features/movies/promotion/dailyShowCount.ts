import {getToday} from '#/core/constants/time';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {LocalStorageKeys} from '#/core/storage/LocalStorageKeys';

type Counter = 'bannerShown' | 'modalShown';
type DailyCounts = {date: string} & Partial<Record<Counter, number>>;

/** Yesterday's counts are as good as none. */
function readCounts(): DailyCounts {
  const date = getToday();
  try {
    const stored = JSON.parse(LocalStorage.getString(LocalStorageKeys.MOVIE_PROMOTION_SHOW_COUNT) ?? '{}');
    if (stored?.date === date) return stored;
  } catch {
    // Nobody can read it: the day starts anew.
  }
  return {date};
}

/** How often the movie promotion was shown today. */
export const getDailyShowCount = (counter: Counter) => readCounts()[counter] ?? 0;

export function incrementDailyShowCount(counter: Counter) {
  const counts = {...readCounts(), [counter]: getDailyShowCount(counter) + 1};
  LocalStorage.saveToStorage(LocalStorageKeys.MOVIE_PROMOTION_SHOW_COUNT, JSON.stringify(counts));
}
