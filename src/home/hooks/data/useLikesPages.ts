/*
 * Pages through the exclusive and the movie series of Home. Each list pairs a cursor read from the
 * store with the request that takes it.
 */
import {type PagedList, usePagedList} from '#/catalogue/hooks/usePagedList';
import {type LikesCursor, type LikesPagedSeries} from '#/core/records/LikesPagedSeries';

import {getExclusiveSeries} from '../../requests/getExclusiveSeries';
import {getMovieSeries} from '../../requests/getMovieSeries';

/**
 * Null asks for the first page, a cursor for the one after it, and undefined for nothing. With 20
 * of 45 counted the last visible series is the cursor; at 45 of 45 the list is done.
 */
function getCursor(list: LikesPagedSeries | null, isLoading: boolean) {
  if (isLoading) return undefined;
  if (!list) return null;
  return list.currentCountUnfiltered < list.totalCount
    ? (list.lastVisibleSeriesData ?? undefined)
    : undefined;
}

const exclusives: PagedList<LikesCursor> = {
  name: 'exclusives',
  selectCursor: ({MainScreen}) => getCursor(MainScreen.exclusiveSeries, MainScreen.exclusiveSeriesLoading),
  request: lastVisibleSeriesData => getExclusiveSeries({lastVisibleSeriesData}),
};

const movies: PagedList<LikesCursor> = {
  name: 'movies',
  selectCursor: ({MainScreen}) => getCursor(MainScreen.movieSeries, MainScreen.movieSeriesLoading),
  request: lastVisibleSeriesData => getMovieSeries({lastVisibleSeriesData}),
};

/** Each gives what loads the next page. */
export const useExclusiveSeriesPages = () => usePagedList(exclusives);
export const useMovieSeriesPages = () => usePagedList(movies);
