/*
 * Starts, retries, pauses and resumes the download tasks behind the episode records. Each path
 * waits for the downloader and then reads the store again, because the viewer may have deleted or
 * paused something in between. Starting and retrying both get their task from findTask; pausing
 * and resuming share setPaused. Errors end up in the crash reporter instead of reaching the
 * caller.
 */
import {ErrorIds} from '#/core/constants/ErrorIds';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {type DownloadEpisode} from '#/core/records/DownloadEpisode';
import {dispatch, getState} from '#/core/store/appStore';
import {getDownloadCacheKey} from '#/features/playback/source/getDownloadCacheKey';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {videoDownloads} from '#/platform/downloads/videoDownloads';
import {
  selectorDownloadEpisodesBySeriesId,
  selectorIsSeriesPaused,
} from '#/state/downloads/downloadSelectors';
import {setSeriesPaused, updateEpisodeStatus} from '#/state/downloads/downloadSlice';

import {showDownloadError} from './showDownloadError';

type Episode = Pick<DownloadEpisode, 'seriesId' | 'id' | 'videoUrl'>;

const isHeld = ({seriesId, id}: Episode) =>
  selectorDownloadEpisodesBySeriesId(getState(), seriesId)[id] !== undefined;

/** The one that the episode has, or a new one for the address with which it began: players look there. */
async function findTask(episode: Episode) {
  const {id, videoUrl} = episode;
  const task = await videoDownloads.createUrlDownloadTask([videoUrl], getDownloadCacheKey(videoUrl), id);
  // An episode deleted during the wait has no record any more, and its task would go on without
  // one; it is cancelled and the caller gets undefined.
  if (isHeld(episode)) return task;
  videoDownloads.cancelDownloadTask(task);
  return undefined;
}

/**
 * A task made while the series is paused is left as it is, without being resumed;
 * resumeSeriesDownload finds it later among all tasks.
 */
export async function createAndStartTask(episode: Episode) {
  const {seriesId, id} = episode;
  try {
    const task = await findTask(episode);
    // The viewer may have paused the series meanwhile.
    if (!task || selectorIsSeriesPaused(getState(), seriesId)) return;
    const {areLaunchParamsAllowed, forceDownloadFailOnce} = appLaunchParamsUtils;
    // Failure is forced when both launch parameters are set; with either missing, the task is
    // resumed and the function ends here.
    if (!areLaunchParamsAllowed || !forceDownloadFailOnce) return videoDownloads.resumeDownloadTask(task);
    dispatch(updateEpisodeStatus({seriesId, id, status: 'failed'}));
    showDownloadError();
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.downloadEpisodeCreateTaskFailed);
    dispatch(updateEpisodeStatus({seriesId, id, status: 'failed'}));
    showDownloadError(error as {code?: number});
  }
}

/**
 * An error is recorded without touching the status, so a failed episode stays failed and can be
 * tried again.
 */
async function retryTask(episode: Episode, errorId: string) {
  try {
    const task = await findTask(episode);
    if (task) videoDownloads.resumeDownloadTask(task);
  } catch (error) {
    crashReporter.recordError(error, errorId);
  }
}

/**
 * Without an address there is nothing to fetch, so such an episode is passed over.
 */
const canRetry = ({status, videoUrl}: DownloadEpisode) => status === 'failed' && videoUrl !== '';

export async function retryFailedById(seriesId: string, id: string) {
  const episode = selectorDownloadEpisodesBySeriesId(getState(), seriesId)[id];
  if (episode && canRetry(episode)) await retryTask(episode, ErrorIds.downloadEpisodeCreateTaskFailed);
}

/**
 * One after another, from the list as it was at the start. As retryTask catches its errors, one
 * that fails doesn't keep the rest from their turn.
 */
export async function retryFailedEpisodes(seriesId: string) {
  const episodes = Object.values(selectorDownloadEpisodesBySeriesId(getState(), seriesId));
  for (const episode of episodes)
    if (episode && canRetry(episode)) await retryTask(episode, ErrorIds.downloadRetryFailedEpisodesFailed);
}

/**
 * The flag is set before the wait, so createAndStartTask sees it at once and later presses can
 * overrule it. After pause, resume, pause in quick succession the flag is true: the resume finds
 * that it no longer matches and leaves the tasks alone.
 */
async function setPaused(seriesId: string, paused: boolean) {
  dispatch(setSeriesPaused({seriesId, paused}));
  const tasks = await videoDownloads.loadAllTasks();
  // The last press counts.
  if (selectorIsSeriesPaused(getState(), seriesId) !== paused) return;
  const episodes = selectorDownloadEpisodesBySeriesId(getState(), seriesId);
  for (const task of tasks) {
    // The list holds tasks of other series too, and those have no entry in this one's records.
    // Completed tasks have nothing left to pause or resume.
    if (!episodes[task.getVideoId()] || task.state === 'completed') continue;
    if (paused) videoDownloads.suspendDownloadTask(task);
    else videoDownloads.resumeDownloadTask(task);
  }
}

export const pauseSeriesDownload = (seriesId: string) =>
  setPaused(seriesId, true).catch(error => crashReporter.recordError(error, 'download/pauseSeriesFailed'));

export const resumeSeriesDownload = (seriesId: string) =>
  setPaused(seriesId, false).catch(error => crashReporter.recordError(error, 'download/resumeSeriesFailed'));
