import {ErrorIds} from '#/core/constants/ErrorIds';
import {findLastPlace} from '#/features/library/history/placeNotes';
import {ageConfirmationHold, ageConfirmationsLoadingHold} from '#/features/playback/holds/ageHolds';
import {coveredHold} from '#/features/playback/holds/coveredHold';
import {type Playlist} from '#/features/playback/playlist/Playlist';
import {fileCopy} from '#/features/playback/source/Copy';
import {selectorOfflineEpisode} from '#/state/downloads/downloadSelectors';
import {selectorCompletedEpisodes} from '#/state/downloads/downloadViews';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';

import {offlineJournal} from './offlineJournal';

/** Of the player for downloads. Its episodes' addresses are those of their files. */
export const offlinePlaylist: Playlist = {
  /** Counted from the cell: its list may not show yet what has just been downloaded. */
  selectActiveIndex(state, {index, series, video}) {
    const place = selectorOfflineEpisode(state);
    // Nobody is there.
    if (place === -Infinity) return place;
    const episodes = selectorCompletedEpisodes(state, series.videoId);
    const countBefore = (limit: number) => episodes.filter(({position}) => position < limit).length;
    return index + countBefore(place) - countBefore(video.position);
  },
  holds: [coveredHold, ageConfirmationsLoadingHold, ageConfirmationHold],
  journal: offlineJournal,
  // Without an address a file is gone: that has to fail as files do, and not to wait for a network.
  resolveSource: ({videoUrl = '', vid, posterUrl = ''}, {audioLang}) => ({
    copies: [fileCopy(videoUrl, vid)],
    posterUrl,
    audioLanguage: audioLang,
  }),
  findStart(state, {series, video}) {
    const last = findLastPlace(state, series.videoId);
    if (last?.chapterId === video.chapterId) return last.position;
    const {currentEpisode, episodes = []} = selectorWatchHistoryById(state, series.videoId) ?? {};
    const watched = episodes.find(entry => entry.chapterId === video.chapterId);
    return currentEpisode === video.position && watched && !watched.finished ? watched.time : 0;
  },
  failureRecord: {
    errorId: ErrorIds.offlineBytePlayerOnError,
    describe: ({message, code}) => `OfflineBytePlayer error: ${message} (code: ${code})`,
  },
};
