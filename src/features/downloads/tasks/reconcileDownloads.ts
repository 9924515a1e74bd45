import {type DownloadEpisode} from '#/core/records/DownloadEpisode';
import {dispatch, getState} from '#/core/store/appStore';
import {getSeriesById} from '#/features/catalogue/series/getSeriesById';
import {clock} from '#/platform/clock/clock';
import {type DownloadTask} from '#/platform/downloads/Downloader';
import {videoDownloads} from '#/platform/downloads/videoDownloads';
import {
  selectorDownloadSeries,
  selectorDownloadSeriesMeta,
  selectorIsSeriesPaused,
} from '#/state/downloads/downloadSelectors';
import {syncEpisodeFromSdk} from '#/state/downloads/downloadSlice';
import {toDownloadStatus} from '#/state/downloads/downloadStatuses';

import {deleteDownloads} from './deleteDownloads';
import {completeSubtitles} from './subtitleFiles';

/** Another window of the app writes its records down a moment after their tasks. */
const RECORDS_FOLLOW_WITHIN_MS = 3_000;

const listRecords = () =>
  Object.values(selectorDownloadSeries(getState())).flatMap(
    episodes => Object.values(episodes ?? {}) as DownloadEpisode[],
  );

function syncRecord({seriesId, id, status, downloadedBytes, progress}: DownloadEpisode, task: DownloadTask) {
  const found = toDownloadStatus(task.state);
  const isWhole = found === 'completed';
  if (status === found && (isWhole || downloadedBytes === task.countOfBytesReceived)) return;
  const bytes = isWhole && downloadedBytes > 0 ? downloadedBytes : task.countOfBytesReceived;
  dispatch(
    syncEpisodeFromSdk({
      seriesId,
      id,
      status: found,
      progress: isWhole ? 1 : task.progress || (bytes > 0 ? progress : 0),
      downloadedBytes: bytes,
    }),
  );
}

const hasRecord = (task: DownloadTask) => listRecords().some(({id}) => id === task.getVideoId());

/** Older downloads don't tell whom they are for: the store takes it from their series' records. */
function completeSeriesMeta() {
  for (const [seriesId, meta] of Object.entries(selectorDownloadSeriesMeta(getState())))
    if (meta?.ageRestricted === undefined) void dispatch(getSeriesById({seriesId}));
}

/** The app may have been closed at any moment: records and files are brought together, and downloads go on. */
export async function reconcileDownloads() {
  // What begins while the tasks are read has its record before its task.
  const records = listRecords();
  const tasks = await videoDownloads.loadAllTasks();
  const tasksById = new Map(tasks.map(task => [task.getVideoId(), task]));
  for (const record of records) {
    const task = tasksById.get(record.id);
    if (task) syncRecord(record, task);
    else await deleteDownloads(record.seriesId, [record.id]);
  }
  completeSeriesMeta();
  if (!tasks.every(hasRecord)) await clock.sleep(RECORDS_FOLLOW_WITHIN_MS);
  const held = new Map(listRecords().map(record => [record.id, record]));
  for (const record of held.values()) void completeSubtitles(record);
  for (const task of tasks) {
    const record = held.get(task.getVideoId());
    // Nobody could ever see or delete it.
    if (!record) videoDownloads.cancelDownloadTask(task);
    else if (task.state !== 'completed' && !selectorIsSeriesPaused(getState(), record.seriesId))
      videoDownloads.resumeDownloadTask(task);
  }
}
