import {type EpisodeRecord, isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {selectorIsShouldShowAlternativeEpisodes} from '#/features/catalogue/series/alternativeEpisodes';
import {clock} from '#/platform/clock/clock';
import {selectorEpisodes, selectorEpisodesList} from '#/state/catalogue/seriesSelectors';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {actionWatchHistory} from './actionWatchHistory';
import {getWatchSeriesHistoryById} from './getWatchSeriesHistoryById';
import {notePlace, renewNote, toPlace} from './placeNotes';

/** The player's first report, before anything was played: 0.000001 in single precision. */
const NOTHING_PLAYED = 9.999999974752427e-7;

export type EpisodeProgress = {
  series: Pick<SeriesRecord, 'videoId' | 'name' | 'coverUrl'>;
  episode: Pick<EpisodeRecord, 'chapterId' | 'position'>;
  /** In seconds. */
  time: number;
  /** The episode has just been watched to its end. */
  finishedNow?: boolean;
  /** It is the last one of its series. */
  isLast?: boolean;
  /** Of the series; else those in the player count. */
  totalEpisodes?: number;
  /** Called when the episode had never been finished before. */
  onFirstFinish?: () => void;
};

/** Writes how far the viewer is into the watch history. */
export const saveEpisodeProgress =
  (progress: EpisodeProgress) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const {series, episode, finishedNow = false, isLast = false, onFirstFinish} = progress;
    const {videoId} = series;
    const userId = selectorUser(getState())?.userId;
    const now = getState();
    const place = finishedNow
      ? findNextPlace(now, videoId, episode)
      : toPlace(videoId, episode, progress.time);
    if (place) notePlace(now, place, !finishedNow);
    const held = selectorWatchHistoryById(now, videoId);
    // An app that is being closed doesn't come back from waiting.
    const isKnown =
      !userId ||
      (held?.updatedAt ? held.finished !== undefined : await dispatch(lookUpSeries(userId, videoId)));

    const state = getState();
    const entry = selectorWatchHistoryById(state, videoId);
    const stored = entry?.episodes?.find(({chapterId}) => chapterId === episode.chapterId);
    const wasFinished = Boolean(stored?.finished || entry?.finishedEpisodes?.includes(episode.position));
    const finished = wasFinished || finishedNow;
    if (finishedNow && !wasFinished) onFirstFinish?.();
    if (!userId || selectorUser(state)?.userId !== userId) return;

    const updatedAt = new Date(clock.now()).toISOString();
    const time = finishedNow || progress.time === NOTHING_PLAYED ? 0 : progress.time;
    const isSeriesFinished = entry?.finished || (isLast && finishedNow);
    const writing = dispatch(
      actionWatchHistory({
        mainCollection: {collection: 'continueWatching', docId: userId},
        subCollection: {
          collection: 'series',
          docId: videoId,
          data: {
            updatedAt,
            currentEpisode: episode.position,
            // What the server may know better is left as it is there.
            ...((isKnown || isSeriesFinished) && {finished: isSeriesFinished}),
            ...(isKnown && {isAlternative: selectorIsShouldShowAlternativeEpisodes(state, videoId)}),
          },
          isUpdate: Boolean(entry?.updatedAt),
        },
        nestedCollection: {
          collection: 'episodes',
          docId: episode.chapterId,
          data: {
            time,
            finished,
            updatedAt,
            ...(!stored?.updatedAt && {
              chapterId: episode.chapterId,
              videoId,
              name: series.name,
              coverUrl: series.coverUrl,
              currentEpisode: episode.position,
              totalEpisodes: progress.totalEpisodes ?? selectorEpisodes(state).length,
            }),
          },
          isUpdate: Boolean(stored?.updatedAt),
        },
        finishedEpisodePosition: finished && episode.position > 0 ? episode.position : undefined,
      }),
    );
    renewNote(getState(), videoId);
    await writing;
  };

/** Who has seen an episode to its end is at the next one, also while that still loads. */
function findNextPlace(state: RootState, seriesId: string, {chapterId}: EpisodeProgress['episode']) {
  const episodes = selectorEpisodesList(state);
  const index = episodes.findIndex(episode => episode.chapterId === chapterId);
  // A player for downloads leaves the list of another series as it is.
  const next = index < 0 ? undefined : episodes[index + 1];
  return next && !isEpisodePlaceholder(next) ? toPlace(seriesId, next, 0) : undefined;
}

/**
 * The store holds only the newest part of the history, and what it lacks must not be written as new. Tells whether
 * the store knows as much as the server.
 */
const lookUpSeries = (userId: string, videoId: string) => async (dispatch: AppDispatch) =>
  getWatchSeriesHistoryById.fulfilled.match(await dispatch(getWatchSeriesHistoryById({userId, videoId})));
