import {type SeriesRecord} from './SeriesRecord';

/** The place in a list ordered by likes, most first, then by id. */
export type LikesCursor = {likes: number; id: string};

/** The pages read of a list ordered by likes. */
export type LikesPagedSeries = {
  data: SeriesRecord[];
  /** Documents read so far, before any was dropped. */
  currentCountUnfiltered: number;
  totalCount: number;
  lastVisibleSeriesData: LikesCursor | null;
};
