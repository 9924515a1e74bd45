import {type DownloadError} from './DownloadFiles';
import {type TaskState} from './taskStates';

export interface DownloadTask {
  /** The id with which it was made. */
  getVideoId(): string;
  readonly state: TaskState;
  /** From 0 to 1. */
  readonly progress: number;
  readonly countOfBytesReceived: number;
}

export type DownloadListener = {
  /** `expected` is 0 while unknown. */
  onDownloadProgress(task: DownloadTask, received: number, expected: number): void;
  onDownloadStateChanged(task: DownloadTask, state: TaskState): void;
  onDownloadComplete(task: DownloadTask, error?: DownloadError): void;
};

/** Downloads files one after the other. Tasks and what came of their files outlive the app. */
export interface Downloader {
  /** It rests until it is resumed. */
  createUrlDownloadTask(urls: readonly string[], cacheKey: string, videoId: string): Promise<DownloadTask>;
  resumeDownloadTask(task: DownloadTask): void;
  suspendDownloadTask(task: DownloadTask): void;
  /** The file goes, too. */
  cancelDownloadTask(task: DownloadTask): void;
  /** In the order in which they were made, the completed ones among them. */
  loadAllTasks(): Promise<readonly DownloadTask[]>;
  /** There is one at a time. */
  setDownloadListener(listener: DownloadListener): void;
  /** The address under which a player finds a downloaded file. */
  findFile(cacheKey: string): Promise<string | undefined>;
  getFreeBytes(): Promise<number | undefined>;
}
