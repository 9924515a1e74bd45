import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type WatchHistoryEpisode} from '#/core/records/WatchHistoryEntry';
import {createRequest} from '#/core/store/createRequest';
import {getWatchEpisodesHistoryRequest} from '#/state/library/watchHistoryRequests';
import {selectorHistoryEpisode} from '#/state/library/watchHistorySelectors';

const byTime = {fieldPath: 'updatedAt', directionStr: 'desc'} as const;

/** The episode of a series that was watched last. */
export const getWatchEpisodesHistory = createRequest(
  getWatchEpisodesHistoryRequest,
  async ({userId, videoId}, {getState}) => {
    const read = (
      ...how: [order: typeof byTime | null, filters: EpisodeFilters | null, limit: number | null]
    ) =>
      FirestoreService.getNestedDocuments<WatchHistoryEpisode>(
        'continueWatching',
        userId,
        'series',
        videoId,
        'episodes',
        ...how,
        true,
      );
    const position = selectorHistoryEpisode(getState(), videoId);
    if (position === undefined) return {videoId, episodes: await read(byTime, null, 1)};
    // The newest one may be another: times come from devices whose clocks can have been wrong.
    const episodes = await read(null, [{fieldPath: 'currentEpisode', opStr: '==', value: position}], null);
    return {videoId, episodes: episodes.sort((a, b) => (a.updatedAt < b.updatedAt ? 1 : -1))};
  },
  {errorId: ErrorIds.watchHistoryFetchWatchEpisodesHistoryFailed},
);

type EpisodeFilters = Parameters<typeof FirestoreService.getNestedDocuments>[6];
