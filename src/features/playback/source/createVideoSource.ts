import {md5Hex} from '#/core/digests/md5Hex';
import {type VideoSource} from '#/platform/video/VideoPlayer';

/** Players and preloads of one address share its key, and so the stored file. */
export const createVideoSource = ({url, needsNetwork}: Omit<VideoSource, 'cacheKey'>): VideoSource => ({
  url,
  cacheKey: md5Hex(url),
  needsNetwork,
});
