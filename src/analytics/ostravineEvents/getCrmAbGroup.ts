import {md5Hex} from '#/core/digests/md5Hex';

/** The group, 0 to 9, in which campaigns meet this user: the same on every device. */
export const getCrmAbGroup = (userId: string) => parseInt(md5Hex(userId).slice(-8), 16) % 10;
