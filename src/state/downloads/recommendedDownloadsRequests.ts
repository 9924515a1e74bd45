import {type LikesCursor} from '#/core/records/LikesPagedSeries';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {defineRequest} from '#/core/store/defineRequest';

type RecommendedDownloadsPage = {
  data: SeriesRecord[];
  /** Null: the page was empty. */
  nextCursor: LikesCursor | null;
  /** Series ever downloaded in full. */
  excludedIds: string[];
  requestedPageSize: number;
};

/** The argument is the page size. */
export const fetchRecommendedDownloadsRequest = defineRequest<number, RecommendedDownloadsPage>(
  'recommendedDownloads/fetch',
  'language',
);
