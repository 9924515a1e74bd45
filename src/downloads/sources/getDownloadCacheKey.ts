import {md5} from '@noble/hashes/legacy.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';

/** Apart from the keys of streamed files, which may be thrown away. */
export const getDownloadCacheKey = (address: string) => bytesToHex(md5(utf8ToBytes(`dl:${address}`)));
