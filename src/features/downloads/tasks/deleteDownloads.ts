/*
 * Cancels the tasks of the given episodes first, then removes each record along with its subtitle
 * file. Records are read from the store anew at each step, since every removal changes them.
 */
import {dispatch, getState} from '#/core/store/appStore';
import {videoDownloads} from '#/platform/downloads/videoDownloads';
import {files} from '#/platform/files/files';
import {selectorDownloadEpisodesBySeriesId} from '#/state/downloads/downloadSelectors';
import {removeEpisodeDownload} from '#/state/downloads/downloadSlice';

import {isSafeName} from './isSafeName';
import {getSubtitleFolder} from './subtitleFiles';

/** What can't be deleted now does no harm. */
const deleteFile = (path: string) => void files.delete(path).catch(() => undefined);

/** Takes episodes off the device, with all that was downloaded for them. */
export async function deleteDownloads(seriesId: string, ids: readonly string[]) {
  const tasks = await videoDownloads.loadAllTasks();
  for (const task of tasks) if (ids.includes(task.getVideoId())) videoDownloads.cancelDownloadTask(task);
  for (const id of ids) {
    // The path is known from the record alone, so it has to be read before the record goes.
    const path = selectorDownloadEpisodesBySeriesId(getState(), seriesId)[id]?.subtitlePath;
    if (path) deleteFile(path);
    dispatch(removeEpisodeDownload({seriesId, id}));
  }
  // Counted after the removals: the folder goes when no episode of the series is left to use it.
  const isEmpty = Object.keys(selectorDownloadEpisodesBySeriesId(getState(), seriesId)).length === 0;
  if (isEmpty && isSafeName(seriesId)) deleteFile(getSubtitleFolder(seriesId));
}
