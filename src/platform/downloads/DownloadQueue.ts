import {type CancelTimer, clock} from '../clock/clock';
import {type KeyValueStore} from '../keyValueStore/keyValueStore';
import {network, type NetworkState} from '../network/network';
import {simulatedFailure, withoutDelay} from '../video/videoControls';
import {otherWindows} from '../window/otherWindows';
import {downloadControls} from './downloadControls';
import {type Downloader, type DownloadListener, type DownloadTask} from './Downloader';
import {DownloadError, DownloadErrorCode, type DownloadFiles} from './DownloadFiles';
import {createTaskNotes, type TaskNote} from './taskNotes';
import {type TaskEvent, taskStates} from './taskStates';

/** Between two reports of one file: each is drawn and stored. */
const REPORT_EVERY_MS = 400;
/** A broken line or a busy server is tried again after so long. What comes in between starts the count anew. */
const RETRY_DELAYS_MS = [1_000, 4_000, 10_000];
/** The device may be wrong about a line that carries nothing: then it is tried after so long. */
const PAUSE_MS = 60_000;

const isPassing = (code: number) =>
  code === DownloadErrorCode.Network || code === 408 || code === 429 || code >= 500;

const isOnItsWay = (saved?: TaskNote): saved is TaskNote =>
  saved?.state === 'waiting' || saved?.state === 'running';

class Task implements DownloadTask {
  constructor(
    readonly videoId: string,
    readonly saved: TaskNote,
  ) {}

  getVideoId() {
    return this.videoId;
  }

  get state() {
    return this.saved.state;
  }

  get progress() {
    const {received, expected} = this.saved;
    return expected > 0 ? Math.min(1, received / expected) : 0;
  }

  get countOfBytesReceived() {
    return this.saved.received;
  }
}

type Run = {task: Task; stop: AbortController; end: Promise<void>};

export class DownloadQueue implements Downloader {
  private readonly tasks = new Map<string, Task>();
  private listener?: DownloadListener;
  private running?: Run;
  private isOnline = true;
  /** Not before a hotel's login page, for one. */
  private isInternetReachable = true;
  private pauseTimer?: CancelTimer;
  private restoring?: Promise<void>;
  private cleaning: Promise<unknown> = Promise.resolve();
  private readonly notes;

  constructor(
    private readonly files: DownloadFiles,
    store: KeyValueStore,
  ) {
    this.notes = createTaskNotes(store);
  }

  async createUrlDownloadTask([url = '']: readonly string[], cacheKey: string, videoId: string) {
    await this.restore();
    const known = this.tasks.get(videoId);
    if (known?.saved.cacheKey === cacheKey) return known;
    if (known) this.cancelDownloadTask(known);
    const place = 1 + Math.max(0, ...[...this.tasks.values()].map(({saved}) => saved.place));
    const task = new Task(videoId, {url, cacheKey, place, state: 'initial', received: 0, expected: 0});
    this.tasks.set(videoId, task);
    this.save(task);
    return task;
  }

  resumeDownloadTask(task: DownloadTask) {
    this.move(task, 'resume');
    this.endPause();
    this.runNext();
  }

  suspendDownloadTask(task: DownloadTask) {
    this.move(task, 'suspend');
    this.stopRunning(task);
    const videoId = task.getVideoId();
    const saved = this.notes.read(videoId);
    // Another window loads it.
    if (isOnItsWay(saved)) this.notes.write(videoId, {...saved, state: 'suspended'});
  }

  cancelDownloadTask(task: DownloadTask) {
    const held = this.find(task);
    if (!held) return;
    const {cacheKey} = held.saved;
    this.tasks.delete(held.videoId);
    this.notes.remove(held.videoId);
    const end = this.stopRunning(held);
    this.cleaning = this.cleaning.then(async () => {
      await end;
      if (!this.isWanted(cacheKey)) await this.files.delete(cacheKey).catch(() => undefined);
    });
  }

  async loadAllTasks() {
    await this.restore();
    await this.readTasks();
    return this.inOrder();
  }

  setDownloadListener(listener: DownloadListener) {
    this.listener = listener;
  }

  findFile = (cacheKey: string) => this.files.getAddress(cacheKey);
  getFreeBytes = () => this.files.getFreeBytes();

  private restore() {
    this.restoring ??= this.begin().catch(error => {
      this.restoring = undefined;
      throw error;
    });
    return this.restoring;
  }

  private async begin() {
    const keys = (await this.listFiles()) ?? [];
    await this.readTasks();
    // The app was closed before they were gone.
    for (const key of keys) if (!this.isWanted(key)) await this.files.delete(key);
    network.subscribe(state => this.followNetwork(state));
    otherWindows.onWrite(key => this.followWrite(key));
  }

  /** Nothing where they can't be read: then the notes count, and each download tells for itself what is wrong. */
  private listFiles = () => this.files.list().catch(() => undefined);

  /** Of earlier runs of the app, and of its other windows. */
  private async readTasks() {
    this.followOtherWindows();
    const missing = this.notes.ids().filter(videoId => !this.tasks.has(videoId));
    const keys = missing.length > 0 ? await this.listFiles() : [];
    for (const videoId of missing) {
      const saved = this.notes.read(videoId);
      if (!saved) {
        this.notes.remove(videoId);
        continue;
      }
      const isLost = saved.state === 'completed' && keys?.includes(saved.cacheKey) === false;
      // The browser or the viewer may have emptied the storage.
      saved.state = isLost ? 'suspended' : (taskStates[saved.state].restart ?? saved.state);
      // Without a byte of its own it may still share the film of another episode.
      if (saved.state !== 'completed' && saved.received > 0)
        saved.received = await this.files.getSize(saved.cacheKey).catch(() => saved.received);
      if (!this.tasks.has(videoId)) this.tasks.set(videoId, new Task(videoId, saved));
    }
  }

  /** What the viewer has paused or taken back in one of them rests here, too. */
  private followOtherWindows() {
    for (const task of this.tasks.values()) {
      const saved = this.notes.read(task.videoId);
      if (saved && saved.state !== 'suspended') continue;
      if (saved) this.move(task, 'suspend');
      else this.tasks.delete(task.videoId);
      void this.stopRunning(task);
    }
  }

  private followWrite(videoId: string) {
    const task = this.tasks.get(videoId);
    if (!task) return;
    this.followOtherWindows();
    // That window may be closed before the file is whole.
    if (task.state === 'suspended' && isOnItsWay(this.notes.read(videoId))) this.resumeDownloadTask(task);
  }

  private followNetwork({isConnected, isInternetReachable}: NetworkState) {
    this.isOnline = isConnected !== false;
    this.isInternetReachable = isInternetReachable !== false;
    this.endPause();
    const task = this.running?.task;
    if (!this.isOnline && task) {
      this.move(task, 'interrupt');
      void this.stopRunning(task);
    }
    this.runNext();
  }

  /** Nothing loads until the network changes or the viewer asks for it. */
  private pause() {
    this.pauseTimer = clock.after(PAUSE_MS, () => {
      this.endPause();
      this.runNext();
    });
  }

  private endPause() {
    this.pauseTimer?.();
    this.pauseTimer = undefined;
  }

  private runNext() {
    if (this.running || !this.isOnline || this.pauseTimer) return;
    this.followOtherWindows();
    const task = this.inOrder().find(({state}) => state === 'waiting');
    if (!task) return;
    const stop = new AbortController();
    this.move(task, 'start');
    const end = this.run(task, stop.signal).then(() => {
      this.running = undefined;
      this.runNext();
    });
    this.running = {task, stop, end};
  }

  private stopRunning(task: DownloadTask) {
    if (this.running?.task !== task) return undefined;
    this.running.stop.abort();
    return this.running.end;
  }

  private async run(task: Task, signal: AbortSignal) {
    await this.cleaning;
    try {
      if (!(await this.fetch(task, signal)) || !this.find(task)) return;
      this.move(task, 'complete');
      this.listener?.onDownloadComplete(task);
    } catch (error) {
      if (signal.aborted) return;
      if (this.isLineAtFault(error)) {
        this.move(task, 'interrupt');
        this.pause();
        return;
      }
      this.move(task, 'fail');
      this.listener?.onDownloadComplete(task, error as DownloadError);
    }
  }

  private isLineAtFault(error: unknown) {
    return (error as DownloadError).code === DownloadErrorCode.Network && !this.isInternetReachable;
  }

  /** Tells whether the file is whole. */
  private async fetch(task: Task, signal: AbortSignal) {
    const {saved} = task;
    // Two episodes may have one film.
    const twin = this.inOrder().find(
      ({saved: other}) => other.cacheKey === saved.cacheKey && other.state === 'completed',
    );
    if (twin) {
      this.createReport(task)(twin.saved);
      return true;
    }
    // The app may have been closed between the last byte and the note that it came.
    if (saved.expected > 0 && (await this.files.getSize(saved.cacheKey)) === saved.expected) {
      this.createReport(task)({received: saved.expected, expected: saved.expected});
      return true;
    }
    const url = withoutDelay(saved.url);
    for (let failures = 0; ; failures++) {
      const before = saved.received;
      try {
        const refusal = downloadControls.isDiskFull() ? DownloadErrorCode.NoSpace : simulatedFailure(url);
        if (refusal !== undefined) throw new DownloadError(refusal);
        return await this.files.fetch({url, key: saved.cacheKey}, signal, this.createReport(task));
      } catch (error) {
        if (saved.received > before) failures = 0;
        const delay = RETRY_DELAYS_MS[failures];
        const isWorthATry = isPassing((error as DownloadError).code);
        if (signal.aborted || !isWorthATry || delay === undefined || this.isLineAtFault(error)) throw error;
        await Promise.race([clock.sleep(delay), untilAborted(signal)]);
        if (signal.aborted) return false;
      }
    }
  }

  private createReport(task: Task) {
    let reportedAt = -Infinity;
    return ({received, expected}: {received: number; expected: number}) => {
      const isSizeNew = expected !== task.saved.expected;
      Object.assign(task.saved, {received, expected});
      if (isSizeNew && this.find(task)) this.save(task);
      const now = clock.monotonicNow();
      if (now - reportedAt < REPORT_EVERY_MS && received !== expected) return;
      reportedAt = now;
      if (this.find(task)) this.listener?.onDownloadProgress(task, received, expected);
    };
  }

  private move(task: DownloadTask, event: TaskEvent) {
    const held = this.find(task);
    const next = held && taskStates[held.state][event];
    if (!next) return;
    held.saved.state = next;
    this.save(held);
    this.listener?.onDownloadStateChanged(held, next);
  }

  /** Nothing for a task that was cancelled. */
  private find(task: DownloadTask) {
    const held = this.tasks.get(task.getVideoId());
    return held === task ? held : undefined;
  }

  private save = ({videoId, saved}: Task) => this.notes.write(videoId, saved);

  private isWanted = (cacheKey: string) =>
    [...this.tasks.values()].some(({saved}) => saved.cacheKey === cacheKey);

  private inOrder = () => [...this.tasks.values()].sort((one, other) => one.saved.place - other.saved.place);
}

const untilAborted = (signal: AbortSignal) =>
  new Promise<void>(resolve => signal.addEventListener('abort', () => resolve(), {once: true}));
