/*
 * Describes the two lists that are paged by likes, exclusives and movies, for usePagedList. Both
 * work out their cursor from the list and loading flag in MainScreen, and pass it to their own
 * request.
 */
import {type LikesCursor, type LikesPagedSeries} from '#/core/records/LikesPagedSeries';
import {getNextPage} from '#/core/store/pagedList';
import {type PagedList, usePagedList} from '#/features/catalogue/loading/usePagedList';

import {getMovieSeries} from '../movies/getMovieSeries';
import {getExclusiveSeries} from './getExclusiveSeries';

/**
 * A list that isn't there yet counts as 0 read and has no end. The unfiltered count is used, so
 * series that were filtered out still count as read.
 */
const getCursor = (list: LikesPagedSeries | null, isLoading: boolean) =>
  getNextPage({
    isLoading,
    totalCount: list?.totalCount,
    readCount: list?.currentCountUnfiltered ?? 0,
    end: list?.lastVisibleSeriesData,
  });

const exclusives: PagedList<LikesCursor> = {
  name: 'exclusives',
  // The list and the flag must belong together, or one list's loading would steer the other's
  // paging.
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
