import {md5Hex} from '#/core/digests/md5Hex';
import {type VideoEngine} from '#/platform/video/VideoEngine';

/** Players and preloads of one address share its key, and so the stored file. */
export const createVideoSource = (
  engine: Pick<VideoEngine, 'createDirectUrlSource'>,
  url: string,
  vid: string,
) => engine.createDirectUrlSource({url, vid, cacheKey: md5Hex(url)});
