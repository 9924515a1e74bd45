import {type EpisodeRecord, isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {clearAllConfigOverrides, setConfigOverride} from '#/core/storage/configOverrides';
import {selectorIsShouldShowAlternativeEpisodes} from '#/features/catalogue/series/alternativeEpisodes';
import {notePlace, toPlace} from '#/features/library/history/placeNotes';
import {findStartPosition} from '#/features/playback/rules/findStartPosition';
import {clockControls} from '#/platform/clock/clock';
import {documentControls} from '#/platform/local/documents/localDocuments';
import {networkControls} from '#/platform/network/network';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorCountTrailers, selectorEpisodesList} from '#/state/catalogue/seriesSelectors';
import {getWatchSeriesHistoryByIdRequest} from '#/state/library/watchHistoryRequests';
import {selectorActiveIndex} from '#/state/playback/playerSelectors';
import {setActiveIndex} from '#/state/playback/playerSlice';
import {setUser} from '#/state/profile/userSlice';
import {setIncludeStageSeries} from '#/state/qa/cheatsSlice';
import {episodeFacts} from '#tests/episodeFacts';

import {EpisodeList} from './EpisodeList';

let stop: () => void;

/** A series with a trailer and as many episodes; `total` is what its record says. */
async function openSeries(
  videoId: string,
  count: number,
  total: number | undefined,
  currentEpisode = 0,
  viewer: {userId: string} | null = {userId: 'u'},
  name?: string,
  place: Pick<PlayerRouteParams, 'order' | 'startPositionSec'> = {},
) {
  await documentControls.set(`series/${videoId}`, {videoId, name: 'Series', totalEpisodes: total ?? null});
  for (let position = 0; position <= count; position++) {
    const chapterId = `${videoId}_${position}`;
    const fields = {chapterId, position, status: 'prod'};
    await documentControls.set(`series/${videoId}/episodes/${chapterId}`, fields);
  }
  const {store} = createAppStore();
  store.dispatch(setUser(viewer));
  if (currentEpisode > 0) {
    const entry = {updatedAt: '2027', currentEpisode, finished: false, isAlternative: false};
    const argument = {userId: 'u', videoId};
    store.dispatch(getWatchSeriesHistoryByIdRequest.fulfilled({id: videoId, ...entry}, argument));
  }
  const list = new EpisodeList({series: {videoId, ...(name && {name})}, ...place});
  stop = list.start();
  const shown = () => {
    const entries = selectorEpisodesList(store.getState());
    return {loaded: entries.filter(entry => !isEpisodePlaceholder(entry)).length, length: entries.length};
  };
  return {store, list, shown};
}

/** Reads take real turns. */
async function settle(seconds = 1) {
  for (let second = 0; second < seconds; second++) {
    await clockControls.advance(1_000);
    await new Promise(resolve => setImmediate(resolve));
  }
}

beforeEach(() => networkControls.setOnline(true));
afterEach(() => {
  documentControls.failReads(null);
  stop();
});

test.each([
  ['as long as it says', 30, 30, [15, 31], 31],
  ['shorter than it says', 20, 30, [15, 31], 21],
  ['longer than it says', 30, 18, [15, 19], 31],
  ['of unknown length', 20, undefined, [15, 16], 21],
] as const)('a series %s is read to its last episode', async (_, count, total, [loaded, length], end) => {
  const {store, shown} = await openSeries(`s${count}_${total}`, count, total);
  await settle();
  expect(shown()).toEqual({loaded, length});
  expect(selectorCountTrailers(store.getState())).toBe(1);
  store.dispatch(setActiveIndex(11));
  await settle();
  expect(shown().loaded).toBe(15);
  for (const index of [12, 20, 28]) {
    store.dispatch(setActiveIndex(index));
    await settle(2);
  }
  expect(shown()).toEqual({loaded: end, length: end});
});

test('an open player goes on with the set of episodes that it began with', async () => {
  const {store, shown} = await openSeries('reconfigured', 30, 30);
  await settle();
  setConfigOverride('alternative_series_episodes_enabled', '["reconfigured"]');
  store.dispatch(setActiveIndex(12));
  await settle();
  // The history remembers it from there.
  expect(selectorIsShouldShowAlternativeEpisodes(store.getState(), 'reconfigured')).toBe(false);
  clearAllConfigOverrides();
  expect(shown()).toEqual({loaded: 27, length: 31});
});

test('a series without the other set of episodes plays its own', async () => {
  setConfigOverride('alternative_series_episodes_enabled', '["withdrawn"]');
  const {shown} = await openSeries('withdrawn', 30, 30);
  await settle();
  clearAllConfigOverrides();
  expect(shown()).toEqual({loaded: 15, length: 31});
});

test('the list opens on the episode watched last, with enough read around it', async () => {
  const {store, shown} = await openSeries('resumed', 50, 50, 40);
  await settle();
  expect(selectorActiveIndex(store.getState())).toBe(40);
  expect(shown()).toEqual({loaded: 43, length: 51});
});

test('what was watched on another device since counts, whatever the clocks say', async () => {
  const path = 'continueWatching/u/series/elsewhere';
  const place = {updatedAt: '2026', currentEpisode: 30, finished: false, isAlternative: false};
  await documentControls.set(path, place);
  const {store, shown} = await openSeries('elsewhere', 50, 50, 3);
  await settle(2);
  expect(selectorActiveIndex(store.getState())).toBe(30);
  expect(shown().loaded).toBe(33);
});

test.each([
  ['stands farther on', {order: 3, startPositionSec: 8.6}, [3, 8.6]],
  ['has ended', {order: 4, startPositionSec: 0}, [4, 0]],
  ['shows what the viewer has seen', {order: 2, startPositionSec: 50}, [3, 2.2]],
])('who has begun a series comes to it from a clip that %s', async (clip, place, expected) => {
  const id = `begun, ${clip}`;
  const {store} = await openSeries(id, 20, 20, 3, undefined, 'Series', place);
  notePlace(store.getState(), toPlace(id, {chapterId: `${id}_3`, position: 3}, 2.2));
  await settle(2);
  const index = selectorActiveIndex(store.getState());
  const video = selectorEpisodesList(store.getState())[index]!;
  const series = {videoId: id} as SeriesRecord;
  const [cell] = episodeFacts(series, [video as EpisodeRecord], {index, route: {series, ...place}});
  expect([video.position, findStartPosition(store.getState(), cell!)]).toEqual(expected);
});

test('a viewer who comes later than the player finds their place', async () => {
  const path = 'continueWatching/late/series/restored';
  await documentControls.set(path, {
    updatedAt: '2027',
    currentEpisode: 7,
    finished: false,
    isAlternative: false,
  });
  const {store, list} = await openSeries('restored', 20, 20, 0, null);
  await settle(2);
  expect(list.getStatus()).toBe('loading');
  store.dispatch(setUser({userId: 'late'}));
  await settle(2);
  expect(selectorActiveIndex(store.getState())).toBe(7);
});

test('only testers who ask for it are shown episodes that are not out yet', async () => {
  const {store, list, shown} = await openSeries('staged', 3, 3);
  await documentControls.set('series/staged/episodes/staged_3', {
    chapterId: 'staged_3',
    position: 3,
    status: 'stage',
  });
  list.retry();
  await settle();
  expect(shown().loaded).toBe(3);
  store.dispatch(setIncludeStageSeries(true));
  list.retry();
  await settle();
  expect(shown().loaded).toBe(4);
});

test('a failed first read can be tried again; a later one tries itself', async () => {
  documentControls.failReads('permission-denied');
  const {store, list, shown} = await openSeries('failing', 30, 30);
  await settle();
  expect(list.getStatus()).toBe('failed');
  documentControls.failReads(null);
  list.retry();
  await settle();
  expect([list.getStatus(), shown().loaded]).toEqual(['ready', 15]);

  documentControls.failReads('permission-denied');
  store.dispatch(setActiveIndex(14));
  await settle();
  documentControls.failReads(null);
  await settle(3);
  expect(shown().loaded).toBe(27);
});

test.each(['slow', 'failing'])('a closed player leaves the next one its list: %s', async kind => {
  const {store, shown} = await openSeries(`closed_${kind}`, 30, 30);
  await settle();
  if (kind === 'failing') documentControls.failReads('permission-denied');
  store.dispatch(setActiveIndex(14));
  if (kind === 'failing') await settle();
  stop();
  documentControls.failReads(null);
  await settle(4);
  expect(shown().loaded).toBe(15);
});

test.each([
  ['card', 'Series', {loaded: 15, length: 16}],
  ['link', undefined, {loaded: 0, length: 0}],
])('the series of a %s whose record comes later than its episodes', async (from, name, early) => {
  const path = `series/slow_${from}/localization`;
  documentControls.failReads('permission-denied', path);
  const {shown} = await openSeries(`slow_${from}`, 30, 30, 0, undefined, name);
  await settle();
  expect(shown()).toEqual(early);
  documentControls.failReads(null, path);
  await settle(4);
  expect(shown()).toEqual({loaded: 15, length: 31});
});
