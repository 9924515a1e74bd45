import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type WatchHistoryEpisode} from '#/core/records/WatchHistoryEntry';
import {createRequest} from '#/core/store/createRequest';
import {getWatchEpisodesHistoryRequest} from '#/state/library/watchHistoryRequests';
import {selectorHistoryEpisode} from '#/state/library/watchHistorySelectors';

const byTime = {fieldPath: 'updatedAt', directionStr: 'desc'} as const;

/** The episodes of a series that may have been watched last. */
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
    const newest = read(byTime, null, 1);
    const position = selectorHistoryEpisode(getState(), videoId);
    if (position === undefined) return {videoId, episodes: await newest};
    // Either may be the one: times come from devices whose clocks can have been wrong, and the history that is held
    // may be of the app's last run.
    const isHeld = {fieldPath: 'currentEpisode', opStr: '==', value: position} as const;
    const [held, [last]] = await Promise.all([read(null, [isHeld], null), newest]);
    const episodes = held.sort((a, b) => (a.updatedAt < b.updatedAt ? 1 : -1));
    const isNews = last && last.currentEpisode !== position;
    return {videoId, episodes: isNews ? [...episodes, last] : episodes};
  },
  {errorId: ErrorIds.watchHistoryFetchWatchEpisodesHistoryFailed, retries: false},
);

type EpisodeFilters = Parameters<typeof FirestoreService.getNestedDocuments>[6];
