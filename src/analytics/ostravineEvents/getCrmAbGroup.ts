import {md5} from '@noble/hashes/legacy.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';

/** The group, 0 to 9, in which campaigns meet this user: the same on every device. */
export const getCrmAbGroup = (userId: string) =>
  parseInt(bytesToHex(md5(utf8ToBytes(userId))).slice(-8), 16) % 10;
