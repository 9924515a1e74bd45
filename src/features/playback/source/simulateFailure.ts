import {type PlaybackSourceKind} from '#/core/records/PlaybackSourceKind';

import {type SourceSettings} from './SourceSettings';

/** Never answers. */
const FAIL_HOST = '10.255.255.1';
const FAIL_PATH = '/missing/video.mp4';

const HOST = /^(https?:\/\/)([^/?#]*)/i;

/** Texts that are no web address stay as they are. */
export const replaceUrlHost = (address: string, host: string) =>
  address.replace(HOST, (_, scheme: string) => scheme + host);

export function replaceUrlPath(address: string, path: string) {
  const origin = HOST.exec(address)?.[0];
  return origin === undefined ? address : origin + path;
}

/** Lets a tester see what happens when a copy can't be had. */
export function simulateFailure(
  address: string,
  source: PlaybackSourceKind,
  {failingCopy, failsSilently}: SourceSettings,
) {
  if (failingCopy !== 'both' && failingCopy !== source) return address;
  return failsSilently ? replaceUrlHost(address, FAIL_HOST) : replaceUrlPath(address, FAIL_PATH);
}
