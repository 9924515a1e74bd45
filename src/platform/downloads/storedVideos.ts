import {DownloadTask, File, Paths} from 'expo-file-system';

import {findPackagedFile} from '../video/findPackagedFile';
import {isStreamed} from '../video/isStreamed';
import {DownloadError, DownloadErrorCode, type DownloadFiles} from './DownloadFiles';

/** Stays free for everything else on the device. */
const RESERVED_BYTES = 1_048_576_000;
const EXTENSION = '.mp4';

const folder = () => new File(Paths.document, 'videos', 'any').parentDirectory;
const fileOf = (key: string) => new File(Paths.document, 'videos', `${key}${EXTENSION}`);

export const storedVideos: DownloadFiles = {
  async list() {
    if (!folder().exists) return [];
    return folder()
      .list()
      .map(({name}) => name.replace(EXTENSION, ''));
  },
  getSize: async key => (fileOf(key).exists ? fileOf(key).size : 0),
  async fetch({url, key}, signal, onProgress) {
    if (Paths.availableDiskSpace < RESERVED_BYTES) throw new DownloadError(DownloadErrorCode.SpaceReserved);
    const file = fileOf(key);
    try {
      folder().create({intermediates: true, idempotent: true});
      if (isStreamed(url)) return await download(url, file, signal, onProgress);
      await new File(await findPackagedFile(url)).copy(file, {overwrite: true});
      onProgress({received: file.size, expected: file.size});
      return true;
    } catch (error) {
      throw explain(String(error), file);
    }
  },
  getAddress: async key => (fileOf(key).exists ? fileOf(key).uri : undefined),
  async delete(key) {
    if (fileOf(key).exists) fileOf(key).delete();
  },
  getFreeBytes: async () => Math.max(0, Paths.availableDiskSpace - RESERVED_BYTES),
};

async function download(
  url: string,
  file: File,
  signal: AbortSignal,
  onProgress: Parameters<DownloadFiles['fetch']>[2],
) {
  const rest = () => signal.aborted && task.state === 'active' && task.pause();
  const options = {
    onProgress({bytesWritten, totalBytes}: {bytesWritten: number; totalBytes: number}) {
      // The package forgets an order that came before it had begun.
      rest();
      onProgress({received: bytesWritten, expected: Math.max(0, totalBytes)});
    },
  };
  const begun = file.exists ? file.size : 0;
  // The package goes on from the length that it is told, which is all that its own saved state holds.
  const task = begun
    ? DownloadTask.fromSavable(
        {url, fileUri: file.uri, isDirectory: false, resumeData: String(begun)},
        options,
      )
    : new DownloadTask(url, file, options);
  if (signal.aborted) return false;
  const end = begun ? task.resumeAsync() : task.downloadAsync();
  // Cancelled, a task might never end; paused, it does.
  signal.addEventListener('abort', rest, {once: true});
  if ((await end) === null) return false;
  if (isWebPage(file)) {
    file.delete();
    onProgress({received: 0, expected: 0});
    throw new Error('A page came instead');
  }
  return true;
}

/** A network that wants its viewer's login answers any request with one. */
function isWebPage(file: File) {
  const content = file.open();
  const start = String.fromCharCode(...content.readBytes(16));
  content.close();
  return /^\s*</.test(start);
}

function explain(message: string, file: File) {
  if (/ENOSPC|No space left/i.test(message)) return new DownloadError(DownloadErrorCode.NoSpace, message);
  const status = Number(/HTTP (\d{3})/.exec(message)?.[1]);
  // There is more of the file than the server has: it begins anew.
  if (status === 416 && file.exists) file.delete();
  return new DownloadError(status && status !== 416 ? status : DownloadErrorCode.Network, message);
}
