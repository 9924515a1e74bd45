import {type Playlist} from '../playlist/Playlist';

let inFront: Playlist | undefined;

/** Lists stay mounted behind each other. The one that was in front last keeps its player while a screen covers it. */
export const playlistInFront = {
  is: (playlist: Playlist) => inFront === playlist,
  set(playlist: Playlist) {
    inFront = playlist;
  },
};
