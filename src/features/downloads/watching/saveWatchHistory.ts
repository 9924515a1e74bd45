import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {actionWatchHistory} from '#/features/library/history/actionWatchHistory';
import {clock} from '#/platform/clock/clock';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {selectorUser} from '#/state/profile/userSelectors';

type Finished = {series: SeriesRecord; episode: EpisodeRecord; isSeriesFinished: boolean};

/** Writes down an episode that was watched to its end. Without a network the database keeps that for later. */
export const saveWatchHistory =
  ({series, episode, isSeriesFinished}: Finished) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const userId = selectorUser(getState())?.userId;
    if (!userId) return;
    const {videoId, name, coverUrl, totalEpisodes = 0} = series;
    const {chapterId, position} = episode;
    const entry = selectorWatchHistoryById(getState(), videoId);
    const isKnown = Boolean(entry?.episodes?.some(known => known.chapterId === chapterId && known.updatedAt));
    const updatedAt = new Date(clock.now()).toISOString();
    const place = {time: 0, finished: true, updatedAt};
    await dispatch(
      actionWatchHistory({
        mainCollection: {collection: 'continueWatching', docId: userId},
        subCollection: {
          collection: 'series',
          docId: videoId,
          data: {
            updatedAt,
            currentEpisode: position,
            finished: Boolean(entry?.finished) || isSeriesFinished,
            isAlternative: Boolean(entry?.isAlternative),
          },
          isUpdate: Boolean(entry?.updatedAt),
          isDelete: false,
        },
        nestedCollection: {
          collection: 'episodes',
          docId: chapterId,
          data: isKnown
            ? place
            : {...place, chapterId, videoId, name, coverUrl, currentEpisode: position, totalEpisodes},
          isUpdate: isKnown,
          isDelete: false,
        },
        finishedEpisodePosition: position > 0 ? position : undefined,
      }),
    );
  };
