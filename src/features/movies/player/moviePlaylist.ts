import {ErrorIds} from '#/core/constants/ErrorIds';
import {ageConfirmationHold, ageConfirmationsLoadingHold} from '#/features/playback/holds/ageHolds';
import {coveredHold} from '#/features/playback/holds/coveredHold';
import {externalPlaybackHold} from '#/features/playback/holds/externalPlaybackHold';
import {type Playlist} from '#/features/playback/playlist/Playlist';
import {seriesJournal} from '#/features/playback/playlist/seriesJournal';
import {selectorIsPlayerPaused} from '#/state/playback/playerSelectors';

/** What events call the player. */
export const MOVIE_PLACE = 'Horizontal Player';

/** In seconds. Another device goes on from what is saved. */
const SAVES_EVERY = 30;

let saved = {chapterId: '', position: 0};

/** Of the movie player: one long episode, which goes on under its option sheets. */
export const moviePlaylist: Playlist = {
  selectActiveIndex: () => 0,
  holds: [
    externalPlaybackHold,
    {name: 'something covers the player', holds: selectorIsPlayerPaused},
    coveredHold,
    ageConfirmationsLoadingHold,
    ageConfirmationHold,
  ],
  journal: {
    ...seriesJournal,
    onSecond(episode, position) {
      seriesJournal.onSecond?.(episode, position);
      const {chapterId} = episode.video;
      if (chapterId !== saved.chapterId) saved = {chapterId, position};
      if (Math.abs(position - saved.position) < SAVES_EVERY) return;
      saved = {chapterId, position};
      seriesJournal.save?.(episode, position);
    },
  },
  failureRecord: {
    errorId: ErrorIds.horizontalPlayerSetSourceFailed,
    describe: ({message, code}) => `horizontalPlayer onError ${code}: ${message}`,
  },
};
