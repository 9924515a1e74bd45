import {selectorActiveIndex} from '#/state/playback/playerSelectors';

import {playbackHolds} from '../holds/playbackHolds';
import {type Playlist} from './Playlist';
import {seriesJournal} from './seriesJournal';

/** Of the series player. */
export const seriesPlaylist: Playlist = {
  selectActiveIndex: selectorActiveIndex,
  holds: playbackHolds,
  journal: seriesJournal,
};
