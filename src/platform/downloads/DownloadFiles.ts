export const DownloadErrorCode = {
  /** The device is full. */
  NoSpace: -9947,
  /** It would be too full for everything else. */
  SpaceReserved: -9948,
  Network: -1,
} as const;

/** The code is one of the above or the status with which the server refused. */
export class DownloadError extends Error {
  constructor(
    readonly code: number,
    message = `Download failed: ${code}`,
  ) {
    super(message);
  }
}

export type DownloadProgress = {received: number; /** 0 while unknown. */ expected: number};

/** Whole files and begun ones, by their keys. They outlive the app. */
export interface DownloadFiles {
  list(): Promise<string[]>;
  /** Bytes that are there. */
  getSize(key: string): Promise<number>;
  /**
   * Brings what is missing and tells whether the file is whole: an abort ends it earlier. After that, as after a
   * failure, which is a `DownloadError`, what came stays.
   */
  fetch(
    file: {url: string; key: string},
    signal: AbortSignal,
    onProgress: (progress: DownloadProgress) => void,
  ): Promise<boolean>;
  /** For a player; nothing when there is no such file. */
  getAddress(key: string): Promise<string | undefined>;
  delete(key: string): Promise<void>;
  /** What is left for more files; nothing when the device doesn't say. */
  getFreeBytes(): Promise<number | undefined>;
}
