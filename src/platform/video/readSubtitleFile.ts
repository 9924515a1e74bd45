import {files} from '../files/files';
import {sendHttpRequest} from '../http/httpClient';
import {findPackagedFile} from './findPackagedFile';

const LONGEST_REQUEST_MS = 15_000;

/** From wherever it lies: on a server, in the app or among the downloads. */
export async function readSubtitleFile(address: string) {
  const url = await findPackagedFile(address);
  if (url.startsWith('file:')) return files.read(url);
  const response = await sendHttpRequest({url, timeoutMs: LONGEST_REQUEST_MS});
  if (!response.ok) throw new Error(`Subtitle fetch failed: HTTP ${response.status} for ${address}`);
  return response.text();
}
