import {act, renderHook, waitFor} from '@testing-library/react-native';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {clearSessionState} from '#/features/identity/account/clearSessionState';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorIsHomeReqComplete} from '#/state/app/appSelectors';
import {selectorIsSeriesSaved} from '#/state/library/savedSelectors';
import {toggleSeriesLike} from '#/state/library/savedSlice';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {setUser} from '#/state/profile/userSlice';
import {inStore} from '#tests/inStore';

import {getWatchHistory} from './history/getWatchHistory';
import {saveEpisodeProgress} from './history/saveEpisodeProgress';
import {getSavedSeriesIds} from './myList/getSavedSeriesIds';
import {useSavedSeriesLookup} from './myList/useSavedSeriesLookup';
import {useViewerLoads} from './useViewerLoads';

const {clock, documents} = localServices;
/** Demo accounts: 41 series watched and 16 saved, and one series watched. */
const ROSA = {userId: 'rosa'};
const BEN = {userId: 'ben'};

let unmount = () => {};
async function open(user: {userId: string}) {
  const {store} = createAppStore();
  ({unmount} = renderHook(useViewerLoads, inStore(store)));
  act(() => void store.dispatch(setUser(user)));
  const untilLoaded = () =>
    waitFor(() => expect(selectorIsHomeReqComplete(store.getState())).toBe(true), {
      timeout: 20 * ONE_SECOND_IN_MS,
    });
  return {store, untilLoaded, state: () => store.getState()};
}

beforeEach(() => localServices.reinstall());
afterEach(() => {
  unmount();
  documents.failReads(null);
});

test("a viewer's lists come with the viewer, and their next pages to the end", async () => {
  const {store, untilLoaded, state} = await open(ROSA);
  await untilLoaded();
  expect(state().WatchHistory.allIds).toHaveLength(30);
  expect(state().Saved).toMatchObject({currentSize: 15, totalCount: 16});
  expect(state().Saved.likedSeriesIds).toHaveLength(3);
  expect(state().User.ageConfirmedSeriesIds).toHaveLength(1);

  for (const size of [40, 41]) {
    const {lastVisibleSeries: lastVisible} = state().WatchHistory;
    await act(() => store.dispatch(getWatchHistory({...ROSA, lastVisible})));
    expect(state().WatchHistory.allIds).toHaveLength(size);
  }
  const last = [...(await documents.list('users/rosa/savedSeries')).keys()].find(
    id => !selectorIsSeriesSaved(state(), id),
  )!;
  renderHook(() => useSavedSeriesLookup(last), inStore(store));
  await waitFor(() => expect(selectorIsSeriesSaved(state(), last)).toBe(true));
  await act(() => store.dispatch(getSavedSeriesIds({...ROSA, lastVisible: state().Saved.lastVisibleSeries})));
  expect(state().Saved).toMatchObject({currentSize: 16, totalCount: 16});
  expect(new Set(state().Saved.savedSeriesIds.map(({id}) => id)).size).toBe(16);
});

test('likes that an earlier run could not keep are there again', async () => {
  const {store, saveNow} = createAppStore();
  store.dispatch(toggleSeriesLike('kept'));
  saveNow();
  const {untilLoaded, state} = await open(ROSA);
  expect(state().Saved.likedSeriesIds).toHaveLength(1);
  await untilLoaded();
  expect(state().Saved.likedSeriesIds).toHaveLength(3);
});

test('a viewer who left takes everything along, also what is still on its way', async () => {
  const {store, untilLoaded, state} = await open(ROSA);
  expect(state().WatchHistory.watchHistoryFetching).toBe(true);
  act(() => {
    store.dispatch(clearSessionState());
    store.dispatch(setUser(BEN));
  });
  await untilLoaded();
  // A failed request of the former viewer is repeated when the network returns.
  await act(() => store.dispatch(getWatchHistory(ROSA)));
  expect(state().WatchHistory.allIds).toHaveLength(1);
  expect(state().Saved).toMatchObject({savedSeriesIds: [], likedSeriesIds: [], totalCount: 0});
});

test('a list that fails is read again by itself', async () => {
  documents.failReads('permission-denied', 'continueWatching');
  const {untilLoaded, state} = await open(ROSA);
  await untilLoaded();
  expect(state().WatchHistory.allIds).toEqual([]);
  await act(() => clock.advance(2 * ONE_SECOND_IN_MS));
  documents.failReads(null);
  await act(() => clock.advance(3 * ONE_SECOND_IN_MS));
  expect(state().WatchHistory.totalCount).toBeNull();
  await act(() => clock.advance(ONE_SECOND_IN_MS));
  await waitFor(() => expect(state().WatchHistory.allIds).toHaveLength(30));
});

describe('progress of a series beyond the pages read', () => {
  const episode = {chapterId: 'c2', position: 2};

  async function openOldSeries() {
    const opened = await open(ROSA);
    await opened.untilLoaded();
    const held = new Set(opened.state().WatchHistory.allIds);
    const watched = await documents.list('continueWatching/rosa/series');
    const [videoId, stored] = [...watched].find(([id, fields]) => !held.has(id) && fields?.finished)!;
    const series = {videoId, name: 'Old', coverUrl: ''};
    return {...opened, series, stored, path: `continueWatching/rosa/series/${videoId}`};
  }

  test('is added to what the server knows', async () => {
    const {store, state, series, stored, path} = await openOldSeries();
    const onFirstFinish = jest.fn();
    const write = {series, episode, time: 12.5, finishedNow: true, onFirstFinish};
    await act(() => store.dispatch(saveEpisodeProgress(write)));
    expect(await documents.get(path)).toEqual({
      ...stored,
      currentEpisode: 2,
      updatedAt: expect.any(String),
    });
    expect(await documents.get(`${path}/episodes/c2`)).toMatchObject({time: 0, finished: true});
    expect(onFirstFinish).not.toHaveBeenCalled();
    expect(state().WatchHistory.allIds[0]).toBe(series.videoId);
  });

  test('leaves alone what could not be read', async () => {
    const {store, state, series, stored, path} = await openOldSeries();
    documents.failReads('permission-denied', path);
    for (const time of [12.5, 20]) {
      await act(() => store.dispatch(saveEpisodeProgress({series, episode, time})));
      expect(selectorWatchHistoryById(state(), series.videoId)?.currentEpisode).toBe(2);
    }
    documents.failReads(null);
    expect(await documents.get(path)).toMatchObject({
      finished: true,
      finishedEpisodes: stored!.finishedEpisodes,
    });
    expect(await documents.get(`${path}/episodes/c2`)).toMatchObject({time: 20, finished: false});
  });
});
