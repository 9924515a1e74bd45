import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {setUser} from '#/state/profile/userSlice';

import {getWatchEpisodesHistory} from './getWatchEpisodesHistory';
import {saveEpisodeProgress} from './saveEpisodeProgress';

// The demo catalogue loads with the first document.
jest.setTimeout(30 * ONE_SECOND_IN_MS);

const {documents} = localServices;

test('the place is read of the episode that is held as the last one, and of one watched since', async () => {
  const {store} = createAppStore();
  store.dispatch(setUser({userId: 'viewer'}));
  const series = {videoId: 'a', name: 'A', coverUrl: ''};
  await store.dispatch(saveEpisodeProgress({series, episode: {chapterId: 'a1', position: 1}, time: 10}));
  const elsewhere = {chapterId: 'a2', currentEpisode: 2, time: 42, updatedAt: '2100-01-01T00:00:00.000Z'};
  await documents.set('continueWatching/viewer/series/a/episodes/a2', elsewhere);

  await store.dispatch(getWatchEpisodesHistory({userId: 'viewer', videoId: 'a'}));
  const read = selectorWatchHistoryById(store.getState(), 'a')?.episodes ?? [];
  expect(Object.fromEntries(read.map(({chapterId, time}) => [chapterId, time]))).toEqual({a1: 10, a2: 42});
});
