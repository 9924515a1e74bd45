/*
 * Mounts the hook on a real store, lets a request fail offline and then brings the network back.
 * The list of who asked shows how often the request ran.
 */
import {act, renderHook, waitFor} from '@testing-library/react-native';
import {type PropsWithChildren} from 'react';
import {Provider} from 'react-redux';

import {createRequest} from '#/core/store/createRequest';
import {networkControls} from '#/platform/network/network';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorFailedRequests, selectorNetworkAvailable} from '#/state/app/appSelectors';
import {getLikedSeriesIdsRequest} from '#/state/library/savedRequests';
import {setUser} from '#/state/profile/userSlice';

import {useNetworkFlag} from './useNetworkFlag';

test('what failed without a network is made up for when it comes back, once and for this viewer', async () => {
  const {store} = createAppStore();
  const asked: string[] = [];
  // Notes the viewer before it throws, so attempts that fail are counted as well.
  const getLikedSeriesIds = createRequest(getLikedSeriesIdsRequest, ({userId}) => {
    asked.push(userId);
    if (!networkControls.isOnline) throw new Error('offline');
    return {ids: []};
  });
  store.dispatch(setUser({userId: 'A'}));
  networkControls.setOnline(false);
  const wrapper = ({children}: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  renderHook(useNetworkFlag, {wrapper});
  const isAvailable = () => selectorNetworkAvailable(store.getState());
  // The flag must be down first: only a change from offline to online starts failed requests
  // again.
  await waitFor(() => expect(isAvailable()).toBe(false));

  // The same request fails twice, to show that it is made up for only once.
  await store.dispatch(getLikedSeriesIds({userId: 'A'}));
  await store.dispatch(getLikedSeriesIds({userId: 'A'}));
  act(() => networkControls.setOnline(true));
  await waitFor(() => expect(isAvailable()).toBe(true));
  // Two attempts offline and one after the return; one for each failure would make four.
  expect(asked).toEqual(['A', 'A', 'A']);
  expect(selectorFailedRequests(store.getState())).toEqual([]);
});
