import {type LikesCursor, type LikesPagedSeries} from '#/core/records/LikesPagedSeries';
import {type PagedList, usePagedList} from '#/features/catalogue/loading/usePagedList';

import {getMovieSeries} from '../movies/getMovieSeries';
import {getExclusiveSeries} from './getExclusiveSeries';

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
