import {md5} from '@noble/hashes/legacy.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';

import {type VideoEngine} from '#/platform/video/VideoEngine';

/** Players and preloads of one address share its key, and so the stored file. */
export const createVideoSource = (
  engine: Pick<VideoEngine, 'createDirectUrlSource'>,
  url: string,
  vid: string,
) => engine.createDirectUrlSource({url, vid, cacheKey: bytesToHex(md5(utf8ToBytes(url)))});
