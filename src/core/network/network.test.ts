import {network, networkControls, type NetworkState} from '#/platform/network/network';

import {setForcedOffline} from './forcedOffline';
import {isDeviceOnline} from './isDeviceOnline';
import {waitForNetwork} from './waitForNetwork';

const settle = () => new Promise(resolve => setImmediate(resolve));

afterEach(() => {
  setForcedOffline(false);
  jest.restoreAllMocks();
});

test('only a network that is known to be missing counts as offline', async () => {
  const answer = (isConnected: boolean | null, isInternetReachable: boolean | null) =>
    jest
      .spyOn(network, 'fetch')
      .mockResolvedValue({type: 'wifi', isConnected, isInternetReachable, details: null} as NetworkState);
  answer(true, null);
  expect(await isDeviceOnline()).toBe(true);
  answer(true, false);
  expect(await isDeviceOnline()).toBe(false);
  jest.spyOn(network, 'fetch').mockRejectedValue(new Error('no answer'));
  expect(await isDeviceOnline()).toBe(true);
});

test('waiting for the network ends once', async () => {
  const [waiting, stopped] = [jest.fn(), jest.fn()];
  networkControls.setOnline(false);
  waitForNetwork(waiting);
  const stop = waitForNetwork(stopped);
  await settle();

  setForcedOffline(true);
  networkControls.setOnline(true);
  await settle();
  expect(waiting).not.toHaveBeenCalled();

  stop();
  setForcedOffline(false);
  await settle();
  networkControls.setOnline(true);
  expect(waiting).toHaveBeenCalledTimes(1);
  expect(stopped).not.toHaveBeenCalled();
});
