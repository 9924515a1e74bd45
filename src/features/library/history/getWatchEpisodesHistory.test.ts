import {createAppStore} from '#/shell/store/createAppStore';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {setUser} from '#/state/profile/userSlice';

import {getWatchEpisodesHistory} from './getWatchEpisodesHistory';
import {saveEpisodeProgress} from './saveEpisodeProgress';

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

test('an episode that was published anew is written whole', async () => {
  const {store} = createAppStore();
  store.dispatch(setUser({userId: 'viewer'}));
  const series = {videoId: 'b', name: 'B', coverUrl: ''};
  const save = (chapterId: string, time: number) =>
    store.dispatch(saveEpisodeProgress({series, episode: {chapterId, position: 1}, time}));
  await save('before', 10);
  await save('since', 20);
  await save('since', 30);
  expect(await documents.get('continueWatching/viewer/series/b/episodes/since')).toMatchObject({
    currentEpisode: 1,
    time: 30,
  });
  const [held] = selectorWatchHistoryById(store.getState(), 'b')?.episodes ?? [];
  expect(held).toMatchObject({currentEpisode: 1, time: 30});
});

test('an episode whose document has gone is written whole the next time', async () => {
  const {store} = createAppStore();
  store.dispatch(setUser({userId: 'viewer'}));
  const series = {videoId: 'c', name: 'C', coverUrl: ''};
  const path = 'continueWatching/viewer/series/c/episodes/c1';
  const save = (time: number) =>
    store.dispatch(saveEpisodeProgress({series, episode: {chapterId: 'c1', position: 1}, time}));
  await save(10);
  await documents.set(path, null);
  await save(20);
  await save(30);
  expect(await documents.get(path)).toMatchObject({currentEpisode: 1, time: 30});
});
