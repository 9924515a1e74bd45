import {md5Hex} from '#/core/digests/md5Hex';

/** Apart from the keys of streamed files, which may be thrown away. */
export const getDownloadCacheKey = (address: string) => md5Hex(`dl:${address}`);
