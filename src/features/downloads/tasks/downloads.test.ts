/*
 * Runs the download code against a real store and the real task handling, with just the stored
 * videos and a few file and network calls replaced. A fetch stays open until a test calls answer,
 * so each test decides when and how a download ends. Time moves by the controlled clock: settle
 * lets pending work finish, and reconcile also passes the wait for late records. Most tests start
 * from begin, which puts three episodes in the queue, and compare the statuses in the store with
 * the tasks.
 */
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {storage} from '#/core/storage/storage';
import {getDownloadCacheKey} from '#/features/playback/source/getDownloadCacheKey';
import {clockControls} from '#/platform/clock/clock';
import {DownloadError, DownloadErrorCode} from '#/platform/downloads/DownloadFiles';
import {storedVideos} from '#/platform/downloads/storedVideos';
import {videoDownloads} from '#/platform/downloads/videoDownloads';
import {files} from '#/platform/files/files';
import {networkControls} from '#/platform/network/network';
import {createAppStore} from '#/shell/store/createAppStore';
import {addEpisodesToQueue, removeEpisodeDownload} from '#/state/downloads/downloadSlice';

import {deleteDownloads} from './deleteDownloads';
import {downloadListener} from './downloadListener';
import {pauseSeriesDownload, resumeSeriesDownload, retryFailedEpisodes} from './downloadTasks';
import {reconcileDownloads} from './reconcileDownloads';
import {startDownload} from './startDownload';

const SIZE = 10;
/**
 * Stands for the videos on the device: cache key to size in bytes. The mocks below read and change
 * it, so a test can tell whether a file is gone.
 */
const stored = new Map<string, number>();
let answer: (outcome: 'whole' | number) => void;

jest.spyOn(storedVideos, 'list').mockImplementation(async () => [...stored.keys()]);
jest.spyOn(storedVideos, 'getSize').mockImplementation(async key => stored.get(key) ?? 0);
jest.spyOn(storedVideos, 'delete').mockImplementation(async key => void stored.delete(key));
// Each fetch replaces answer, which therefore settles the one begun last. An abort resolves with
// false instead of rejecting, so a cancelled or suspended download isn't taken for a failed one.
jest.spyOn(storedVideos, 'fetch').mockImplementation(
  ({key}, signal, onProgress) =>
    new Promise((resolve, reject) => {
      signal.addEventListener('abort', () => resolve(false));
      answer = outcome => {
        if (outcome !== 'whole') return reject(new DownloadError(outcome));
        stored.set(key, SIZE);
        onProgress({received: SIZE, expected: SIZE});
        resolve(true);
      };
    }),
);
jest.spyOn(files, 'delete').mockResolvedValue(undefined);

const episode = (position: number, videoUrl = `https://films/${position}`): EpisodeRecord => ({
  id: `e${position}`,
  chapterId: `e${position}`,
  position,
  videoUrl,
});
const meta = {name: 'Series', description: '', coverUrl: '', totalEpisodes: 3};
/**
 * No time passes, but what is due now gets to run.
 */
const settle = () => clockControls.advance(0);
const events = (name: string) => localServices.analytics.events().filter(event => event.name === name);

/**
 * Each call makes a new store and sets the listener before anything starts, so that no report is
 * missed. The fourth episode has an empty address and gets no record, which is why the tests see
 * three.
 */
async function begin() {
  const {store} = createAppStore();
  videoDownloads.setDownloadListener(downloadListener);
  const statuses = () =>
    Object.values(store.getState().Download.series.s ?? {}).map(record => `${record?.id} ${record?.status}`);
  startDownload('s', [episode(1), episode(2), episode(3), episode(4, '')], meta);
  await settle();
  return {store, statuses};
}

// The tasks don't belong to a test's store and would carry over into the next test. They are
// cancelled and settled before timers stop and storage is cleared.
afterEach(async () => {
  for (const task of await videoDownloads.loadAllTasks()) videoDownloads.cancelDownloadTask(task);
  await settle();
  clockControls.stopTimers();
  storage.clearAll();
  localServices.analytics.clear();
});

test('records follow their files; what was asked for once is not fetched again', async () => {
  const {statuses} = await begin();
  // One download runs at a time, and the others wait in the queue.
  expect(statuses()).toEqual(['e1 downloading', 'e2 queued', 'e3 queued']);
  // False means that nothing was begun: first because both episodes are already held, then because
  // the series id could not serve as the name of a folder.
  expect(startDownload('s', [episode(1), episode(2)], meta)).toBe(false);
  expect(startDownload('../s', [episode(1)], meta)).toBe(false);
  expect(startDownload('..%2Fs', [episode(1)], meta)).toBe(false);

  answer('whole');
  await settle();
  answer(DownloadErrorCode.NoSpace);
  await settle();
  expect(statuses()).toEqual(['e1 completed', 'e2 failed', 'e3 downloading']);
  // The episode_number in this event is the count of records in the series, 3, and not the
  // position of the one that failed, 2.
  expect(events('download_error')[0]?.parameters).toMatchObject({error: '-9947', episode_number: '3'});

  // The retried e2 waits behind e3, which is already running. The next answer therefore completes
  // e3 while e2 is still open, and the finish event comes with the one after.
  await retryFailedEpisodes('s');
  answer('whole');
  await settle();
  expect(events('download_finish')).toHaveLength(0);
  answer('whole');
  await settle();
  expect(statuses()).toEqual(['e1 completed', 'e2 completed', 'e3 completed']);
  expect(events('download_finish')).toHaveLength(1);
});

test('of presses that follow each other the last one counts', async () => {
  const {statuses} = await begin();
  // All three set their flag before any of them has its tasks, so the two pauses agree with the
  // final flag and the resume gives up.
  await Promise.all([pauseSeriesDownload('s'), resumeSeriesDownload('s'), pauseSeriesDownload('s')]);
  await settle();
  expect(statuses()).toEqual(['e1 paused', 'e2 paused', 'e3 paused']);
  await resumeSeriesDownload('s');
  await settle();
  expect(statuses()).toEqual(['e1 downloading', 'e2 queued', 'e3 queued']);

  // Before the new one has its task.
  startDownload('s', [episode(5)], meta);
  // The pause comes while e5 still waits for its task. That task must not start on its own, yet it
  // has to exist, or the resume below could not queue it.
  await pauseSeriesDownload('s');
  await settle();
  const states = (await videoDownloads.loadAllTasks()).map(({state}) => state);
  expect(states).not.toContain('running');
  await resumeSeriesDownload('s');
  await settle();
  expect(statuses()).toEqual(['e1 downloading', 'e2 queued', 'e3 queued', 'e5 queued']);
});

test('a download that begins without a network gets its subtitles later', async () => {
  const request = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('WEBVTT'));
  // Resolves with the first write of a file, so the test can wait for the subtitles themselves
  // instead of guessing how long they take.
  const written = new Promise<void>(resolve => {
    jest.spyOn(files, 'write').mockImplementation(async () => resolve());
  });
  networkControls.setOnline(false);
  const {store} = await begin();
  startDownload('s', [{...episode(6), subs: {en: 'https://films/6.vtt'}}], meta);
  await settle();
  expect(request).not.toHaveBeenCalled();
  networkControls.setOnline(true);
  await written;
  await settle();
  expect(store.getState().Download.series.s?.e6).toMatchObject({
    subtitleLang: 'en',
    subtitlePath: expect.stringContaining('e6.vtt'),
  });
  networkControls.reset();
});

/**
 * The callback runs after records and tasks were read, during the wait for records that are still
 * to come. The clock then moves by the whole 3,000 ms, without which the promise would not end
 * when a task has no record.
 */
async function reconcile(meanwhile = () => {}) {
  const end = reconcileDownloads();
  await settle();
  meanwhile();
  await clockControls.advance(3_000);
  await end;
}

test('older downloads learn from their series whom they are for', async () => {
  const {store} = await begin();
  // The meta given to begin says nothing about ageRestricted, which is what makes
  // reconcileDownloads ask for the series.
  await localServices.documents.set('series/s', {name: 'Series', ageRestricted: true});
  await reconcile();
  expect(store.getState().Download.seriesMeta.s?.ageRestricted).toBe(true);
});

test('a window that opens leaves alone what another one has just begun', async () => {
  const {store, statuses} = await begin();
  const record = store.getState().Download.series.s!.e1!;
  // Removes the record but not its task, as if another window had begun the task and not yet
  // written its record. It is added again during the wait, so the task must survive.
  store.dispatch(removeEpisodeDownload(record));
  await reconcile(() => store.dispatch(addEpisodesToQueue([record])));
  expect(await videoDownloads.loadAllTasks()).toHaveLength(3);
  expect(statuses()).toContain('e1 downloading');
});

test('after a start records and files agree, whichever of them was lost', async () => {
  const {store, statuses} = await begin();
  answer('whole');
  await settle();
  // The app was closed between the two steps of a deletion, and of a download.
  store.dispatch(removeEpisodeDownload({seriesId: 's', id: 'e1'}));
  const [, second] = await videoDownloads.loadAllTasks();
  // The first call returns e1 and e2 alone, so the record of e3 seems to have lost its task and is
  // deleted. For e1 it is the other way round: a task without a record, which is cancelled after
  // the wait, and its stored video goes with it. Later calls see the real list again.
  jest
    .spyOn(videoDownloads, 'loadAllTasks')
    .mockResolvedValueOnce((await videoDownloads.loadAllTasks()).slice(0, 2));
  await reconcile();
  expect(second?.getVideoId()).toBe('e2');
  expect(statuses()).toEqual(['e2 downloading']);
  expect(stored.has(getDownloadCacheKey('https://films/1'))).toBe(false);

  // With its last episode the series loses its meta as well, and no task remains.
  await deleteDownloads('s', ['e2']);
  await settle();
  expect(store.getState().Download.seriesMeta).toEqual({});
  expect(await videoDownloads.loadAllTasks()).toHaveLength(0);
});
