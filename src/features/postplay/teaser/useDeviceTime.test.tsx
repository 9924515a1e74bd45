import {act, renderHook} from '@testing-library/react-native';

import {ONE_HOUR_IN_MS} from '#/core/constants/time';
import {clock} from '#/platform/clock/clock';
import {createAppStore} from '#/shell/store/createAppStore';
import {getServerTimeStampRequest} from '#/state/rewards/rewardsRequests';
import {inStore} from '#tests/inStore';

import {useDeviceTime} from './useDeviceTime';

test('a countdown on a device whose clock is wrong is right as soon as the server tells the time', () => {
  const {store} = createAppStore();
  const releaseAt = clock.now() + 5 * ONE_HOUR_IN_MS;
  const {result} = renderHook(() => useDeviceTime(releaseAt), inStore(store));
  expect(result.current).toBe(releaseAt);
  const timestamp = clock.now() + 2 * ONE_HOUR_IN_MS;
  act(() => void store.dispatch(getServerTimeStampRequest.fulfilled({timestamp}, {})));
  expect(result.current).toBe(releaseAt - 2 * ONE_HOUR_IN_MS);
});
