import {ErrorIds} from '#/core/constants/ErrorIds';
import {dispatch, getState} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {coveredHold} from '#/features/playback/holds/coveredHold';
import {type Playlist} from '#/features/playback/playlist/Playlist';
import {selectorExploreActiveIndex, selectorExploreIsPaused} from '#/state/discovery/exploreSelectors';
import {setExploreIsCheckingFirstPlaybackTime} from '#/state/discovery/exploreSlice';

import {finishClip} from '../item/autoPlay';
import {addWatchedExploreSeriesIds, addWatchedExploreVideoIds} from '../loading/exploreFreezeSessions';
import {goToSeries} from './goToSeries';

/** In seconds. Who stays so long has watched the clip. */
export const WATCHED_AFTER = 3;

const showFeed = () => dispatch(setExploreIsCheckingFirstPlaybackTime(false));

export const explorePlaylist: Playlist = {
  selectActiveIndex: (state: RootState) => selectorExploreActiveIndex(state),
  holds: [{name: 'the feed rests', holds: selectorExploreIsPaused}, coveredHold],
  journal: {
    onPicture: showFeed,
    onPlaying: showFeed,
    onSecond({series, video}, position) {
      if (Math.floor(position) !== WATCHED_AFTER) return;
      addWatchedExploreSeriesIds([series.videoId]);
      addWatchedExploreVideoIds([video.chapterId]);
    },
    onFinish({series, video}, {duration}) {
      if (!finishClip(video.chapterId, duration)) return;
      const index = selectorExploreActiveIndex(getState());
      goToSeries({series, episode: video, index, position: duration}, 'for_you_auto');
    },
  },
  failureRecord: {
    errorId: ErrorIds.explorePlayerErrorFailed,
    describe: ({message, code}) => `Explore player error: ${message} (code: ${code})`,
  },
  isLooping: true,
  playsWithoutSound: true,
};
