import {ErrorIds} from '#/core/constants/ErrorIds';
import {selectorActiveIndex} from '#/state/playback/playerSelectors';

import {playbackHolds} from '../holds/playbackHolds';
import {type Playlist} from './Playlist';
import {seriesJournal} from './seriesJournal';

/** Of the series player. */
export const seriesPlaylist: Playlist = {
  selectActiveIndex: selectorActiveIndex,
  holds: playbackHolds,
  journal: seriesJournal,
  failureRecord: {
    errorId: ErrorIds.useBytePlayerControlsPlaybackFailed,
    describe: ({message, code}, {seriesId, episodeId}) =>
      `BytePlus playback error ${code}: ${message} (series=${seriesId}, episode=${episodeId})`,
  },
};
