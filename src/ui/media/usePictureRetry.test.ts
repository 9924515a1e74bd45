import {act, renderHook} from '@testing-library/react-native';

import {clockControls} from '#/platform/clock/clock';
import {networkControls} from '#/platform/network/network';

import {usePictureRetry} from './usePictureRetry';

afterEach(() => networkControls.reset());

test('a picture that failed without a network is tried again when there is one, a missing one is not', async () => {
  const {result} = renderHook(usePictureRetry);
  const after = async (change: () => void) => {
    await act(async () => {
      change();
      await clockControls.advance(60_000);
    });
    return result.current.attempt;
  };
  networkControls.setOnline(true);
  await clockControls.advance(60_000);
  expect(await after(() => result.current.handleFailure())).toBe(0);

  await after(() => networkControls.setOnline(false));
  expect(await after(() => result.current.handleFailure())).toBe(0);
  expect(await after(() => networkControls.setOnline(true))).not.toBe(0);
});
