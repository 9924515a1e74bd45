import {type RootState} from '#/core/store/RootState';
import {type ExploreFeedRequest} from '#/state/discovery/exploreRequests';
import {selectorUser} from '#/state/profile/userSelectors';

/** So many clips before the last one, the next page is asked for. */
const CLIPS_AHEAD = 3;

/** What the feed lacks at the moment; null while it is being read. */
export function findMissingExplorePage(state: RootState): ExploreFeedRequest | null {
  const {items, activeIndex, isFresh, hasMore, currentPage, firstPageFetch, isLoadMore} = state.Explore;
  if (!selectorUser(state) || firstPageFetch !== 'idle' || isLoadMore) return null;
  if (!isFresh) return {page: 0, isUnasked: true};
  return hasMore && activeIndex >= items.length - 1 - CLIPS_AHEAD ? {page: currentPage + 1} : null;
}
