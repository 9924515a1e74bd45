import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {findLastPlace} from '#/features/library/history/placeNotes';
import {saveEpisodeProgress} from '#/features/library/history/saveEpisodeProgress';
import {createAppStore} from '#/shell/store/createAppStore';
import {setEpisodesData} from '#/state/catalogue/seriesSlice';
import {getWatchHistoryRequest} from '#/state/library/watchHistoryRequests';
import {setUser} from '#/state/profile/userSlice';

import {type PlayedEpisode} from '../events/PlayedEpisode';
import {seriesJournal} from './seriesJournal';

const {clock, documents} = localServices;

function launch() {
  const {store, saveNow} = createAppStore();
  store.dispatch(setUser({userId: 'viewer'}));
  return Object.assign(store, {saveNow});
}

const toEpisode = (videoId: string, episode = 4): PlayedEpisode => ({
  series: {id: videoId, videoId, name: videoId, coverUrl: '', status: 'prod'},
  video: {chapterId: `${videoId}${episode}`, position: episode} as EpisodeRecord,
  route: {series: {videoId}},
});

const watch = (videoId: string, position: number) => seriesJournal.onSecond?.(toEpisode(videoId), position);

test('places on which the app was closed are kept, however many series begin before the history is there', async () => {
  const closed = Array.from({length: 7}, (_, index) => `closed${index}`);
  for (const [index, id] of closed.entries()) {
    launch();
    watch(id, 40 + index);
  }
  const store = launch();
  expect(findLastPlace(store.getState(), 'closed0')).toMatchObject({episodeNumber: 4, position: 40});
  watch('next', 1);
  expect(await documents.get('continueWatching/viewer/series/closed6')).toBeNull();

  const page = {data: [], totalCount: 0, lastVisible: null, isLoadMore: false};
  store.dispatch(getWatchHistoryRequest.fulfilled(page, {userId: 'viewer'}));
  for (const second of closed.keys()) watch('next', 2 + second);
  await documents.get('users/viewer');
  await clock.advance(ONE_SECOND_IN_MS);
  for (const [index, id] of closed.entries()) {
    const path = `continueWatching/viewer/series/${id}`;
    expect(await documents.get(path)).toMatchObject({currentEpisode: 4});
    expect(await documents.get(`${path}/episodes/${id}4`)).toMatchObject({time: 40 + index, finished: false});
  }
  expect(findLastPlace(store.getState(), 'next')).toMatchObject({position: 8});
});

test('a place counts also when the app was killed before it stored what the history had heard', async () => {
  const store = launch();
  const series = {videoId: 'killed', name: 'Killed', coverUrl: ''};
  const save = (position: number) =>
    store.dispatch(saveEpisodeProgress({series, episode: {chapterId: 'killed4', position}, time: 1}));
  await save(3);
  store.saveNow();
  await clock.advance(10);
  await save(4);
  watch('killed', 7);
  expect(findLastPlace(launch().getState(), 'killed')).toMatchObject({episodeNumber: 4, position: 7});

  const elsewhere = {id: 'killed', updatedAt: '2100-01-01T00:00:00.000Z', currentEpisode: 5, finished: false};
  const page = {data: [{...elsewhere, isAlternative: false}], lastVisible: null, isLoadMore: false};
  store.dispatch(getWatchHistoryRequest.fulfilled(page, {userId: 'viewer'}));
  expect(findLastPlace(store.getState(), 'killed')).toBeUndefined();
});

test('who has seen an episode to its end goes on with the next one', () => {
  const {dispatch, getState} = launch();
  const [first, second] = [1, 2].map(position => ({id: `e${position}`, chapterId: `e${position}`, position}));
  dispatch(setEpisodesData({list: [first, second] as EpisodeRecord[], array: [0, 1]}));
  const series = {videoId: 'ended', name: 'Ended', coverUrl: ''};
  void dispatch(saveEpisodeProgress({series, episode: first!, time: 20, finishedNow: true}));
  expect(findLastPlace(getState(), 'ended')).toMatchObject({episodeNumber: 2, position: 0});
});

test('the end of an episode says nothing of the place when the player holds another series', () => {
  const store = launch();
  const episode = {...toEpisode('online', 1).video, id: 'online1'};
  store.dispatch(setEpisodesData({list: [episode], array: [0]}));
  seriesJournal.onFinish?.(toEpisode('offline'), {position: 60, duration: 60}, false);
  expect(findLastPlace(store.getState(), 'offline')).toBeUndefined();
});

test('an episode that ends at once leaves the place in another series', () => {
  const {getState} = launch();
  watch('closed', 42);
  seriesJournal.onFinish?.(toEpisode('over'), {position: 60, duration: 60}, true);
  expect(findLastPlace(getState(), 'closed')).toMatchObject({position: 42});
});

test('an episode that still loads is the place in a series that was begun', () => {
  const {getState} = launch();
  seriesJournal.onArrival?.(toEpisode('begun', 5), 0);
  expect(findLastPlace(getState(), 'begun')).toBeUndefined();
  watch('begun', 9);
  seriesJournal.onArrival?.(toEpisode('begun', 5), 0);
  expect(findLastPlace(launch().getState(), 'begun')).toMatchObject({episodeNumber: 5, position: 0});
});

test.each(['{', '7', 'null', '[null]', '[{"seriesId":"any"}]'])(
  'a note that reads %s stops no series',
  text => {
    LocalStorage.saveToStorage('lastPlace', text);
    expect(findLastPlace(launch().getState(), 'any')).toBeUndefined();
  },
);
