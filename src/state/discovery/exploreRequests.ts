import {type ExploreFeedItem} from '#/core/records/ExploreFeedItem';
import {defineRequest} from '#/core/store/defineRequest';

export type ExploreFeedRequest = {
  /** 0, as when absent, starts a new feed. */
  page?: number;
  excludeCurrentFeed?: boolean;
  isPullToRefresh?: boolean;
  /** Keeps the part of the feed that the viewer has passed. */
  repersonalize?: boolean;
  /** The same, for who is in the feed when the answer comes. */
  isUnasked?: boolean;
};

export type ExploreFeedResult = {
  items: ExploreFeedItem[];
  seriesIds: string[];
  hasMore?: boolean;
  isLoadMore: boolean;
  feedVariant: string;
  isFeedOpen: boolean;
};

export const getExploreFeedRequest = defineRequest<ExploreFeedRequest, ExploreFeedResult>(
  'explore/getExploreFeed',
  'user',
);
