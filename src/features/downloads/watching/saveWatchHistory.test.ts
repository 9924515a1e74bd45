import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorFinishedEpisodesBySeriesId} from '#/state/library/watchHistorySelectors';
import {setUser} from '#/state/profile/userSlice';

import {saveWatchHistory} from './saveWatchHistory';

test('episodes finished without a network count as finished ones of their series', () => {
  localServices.network.setOnline(false);
  const {dispatch, getState} = createAppStore().store;
  dispatch(setUser({userId: 'viewer'}));
  const series = {videoId: 'a', name: 'A'} as SeriesRecord;
  for (const position of [0, 1, 2]) {
    const episode = {chapterId: `a${position}`, position} as EpisodeRecord;
    void dispatch(saveWatchHistory({series, episode, isSeriesFinished: false}));
  }
  expect(selectorFinishedEpisodesBySeriesId(getState(), 'a')).toEqual([1, 2]);
});
