import {act, renderHook, waitFor} from '@testing-library/react-native';

import {initRemoteConfigWithDefaults} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {createAppStore} from '#/shell/store/createAppStore';
import {setUser} from '#/state/profile/userSlice';
import {inStore} from '#tests/inStore';

import {useMostLikedSeries} from './useMostLikedSeries';

async function withdraw(ids: readonly string[]) {
  localServices.remoteConfig.update({remove_content_data: JSON.stringify(ids)});
  await initRemoteConfigWithDefaults();
}

test('series that My List offers come by themselves after a try that failed', async () => {
  const {clock, documents} = localServices;
  const {store} = createAppStore();
  store.dispatch(setUser({userId: 'viewer'}));
  documents.failReads('permission-denied', 'series');
  const {result} = renderHook(useMostLikedSeries, inStore(store));
  await waitFor(() => expect(result.current).toBe(false));
  documents.failReads(null);
  await act(() => clock.advance(2 * ONE_SECOND_IN_MS));
  await waitFor(() => expect(store.getState().Saved.mostLikedSeriesIds).toHaveLength(3));
});

test('withdrawn series leave My List, and where none is left nobody asks again and again', async () => {
  const {store} = createAppStore();
  store.dispatch(setUser({userId: 'viewer'}));
  const dispatch = jest.spyOn(store, 'dispatch');
  const held = () => store.getState().Saved.mostLikedSeriesIds;
  async function open() {
    dispatch.mockClear();
    const {result, unmount} = renderHook(useMostLikedSeries, inStore(store));
    await waitFor(() => expect(result.current).toBe(false), {timeout: 20 * ONE_SECOND_IN_MS});
    unmount();
  }
  await open();
  expect(held()).toHaveLength(3);
  const [first] = held();
  await withdraw([first!]);
  await open();
  expect(held()).toHaveLength(2);

  await withdraw([first!, ...held()]);
  await open();
  expect(held()).toEqual([]);
  expect(dispatch.mock.calls.length).toBeLessThan(10);
});
