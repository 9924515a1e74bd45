import {getExploreV2Data, getRemoveContentData} from '#/analytics/remoteConfig/remoteConfigGetters';
import {postAsViewer} from '#/core/auth/postAsViewer';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {readList} from '#/core/documents/Shape';
import {exploreFeedItemShape} from '#/core/records/ExploreFeedItem';
import {createRequest, RequestRefused} from '#/core/store/createRequest';
import {authService} from '#/platform/services';
import {selectorIsExploreTab} from '#/state/app/appSelectors';
import {type ExploreFeedResult, getExploreFeedRequest} from '#/state/discovery/exploreRequests';
import {selectorExploreLastPageSeriesIds, selectorExploreSeriesIds} from '#/state/discovery/exploreSelectors';

import {
  EXPLORE_FREEZE_SESSIONS,
  getExploreFrozenSeriesIds,
  getExploreSeenVideoIds,
  uniqueIds,
} from './exploreFreezeSessions';

const TIMEOUT_MS = 15 * ONE_SECOND_IN_MS;

type Answer = Partial<Pick<ExploreFeedResult, 'items' | 'seriesIds' | 'hasMore'>>;

/** A page of clips that the server chooses for this viewer, knowing what they had lately. */
export const getExploreFeed = createRequest(
  getExploreFeedRequest,
  async ({page = 0, excludeCurrentFeed = false}, {getState}) => {
    if (!authService.currentUser()) throw new RequestRefused('User not authenticated');
    const state = getState();
    const {variant, newReleasesPerPage} = getExploreV2Data();
    const watched = getExploreFrozenSeriesIds(variant === 'B' ? 1 : EXPLORE_FREEZE_SESSIONS);
    const shown = excludeCurrentFeed || page > 0 ? selectorExploreSeriesIds(state) : [];
    const body = {
      frozenSeriesIds: uniqueIds([...watched, ...shown]),
      page,
      lastPageSeriesIds: selectorExploreLastPageSeriesIds(state),
      variant,
      newReleasesPerPage,
      seenVideoIds: getExploreSeenVideoIds(),
    };
    const response = await postAsViewer(AppConstants.GET_EXPLORE_FEED_ENDPOINT, body, TIMEOUT_MS);
    const {items = [], seriesIds = [], hasMore} = await response.json<Answer>();
    const removed = getRemoveContentData();
    const clips = readList(items, exploreFeedItemShape).filter(
      ({series}) => !removed.includes(series.videoId),
    );
    // It may come later: until then the viewer keeps the feed there is.
    if (clips.length === 0 && (page === 0 || hasMore)) throw new RequestRefused('No clip came');
    return {
      items: clips,
      seriesIds,
      hasMore,
      isLoadMore: page > 0,
      feedVariant: variant,
      isFeedOpen: selectorIsExploreTab(getState()),
    };
  },
  {errorId: ErrorIds.exploreGetExploreFeedFailed, retries: false},
);
