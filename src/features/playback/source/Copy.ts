import {type PlaybackSourceKind} from '#/core/records/PlaybackSourceKind';

/** "byte" is the vendor's copy of an episode, "aws" the plain one; a "file" lies on the device. */
export type CopyKind = PlaybackSourceKind | 'file';

export type Copy = {kind: CopyKind; url: string; vid: string; needsNetwork: boolean};

/** A download, by the address under which the player finds it. */
export const fileCopy = (url: string, vid = ''): Copy => ({kind: 'file', url, vid, needsNetwork: false});
