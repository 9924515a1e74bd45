import NetInfo from '@react-native-community/netinfo';

import {networkControls} from './network';

test('flight mode counts as offline from the moment that the device tells of it', () => {
  const listen = jest.mocked(NetInfo.addEventListener);
  expect(networkControls.isOnline).toBe(true);
  const tell = (isConnected: boolean | null) =>
    listen.mock.lastCall![0]({type: 'other', isConnected, isInternetReachable: null, details: null} as never);
  tell(false);
  expect(networkControls.isOnline).toBe(false);
  tell(null);
  expect(networkControls.isOnline).toBe(true);
  expect(listen).toHaveBeenCalledTimes(1);
});
