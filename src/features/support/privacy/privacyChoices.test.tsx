import {act, renderHook} from '@testing-library/react-native';

import {attributionBridge} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {setUser} from '#/state/profile/userSlice';
import {inStore} from '#tests/inStore';

import {updateHasOptedOutOfSaleOrSharing} from '../legal/consentFlags';
import {useSharingChoice} from './useSharingChoice';

const {analytics, attribution, documents, network} = localServices;
const userId = 'ann';

afterAll(() => localServices.reset());

test('partners learn nothing of a viewer who opted out, whose choice offline arrives later', async () => {
  const {store} = createAppStore();
  await documents.set(`users/${userId}`, {userId});
  store.dispatch(setUser({userId}));
  const {unmount} = renderHook(useSharingChoice, inStore(store));
  const choose = (hasOptedOutOfSaleOrSharing: boolean) =>
    act(() => store.dispatch(updateHasOptedOutOfSaleOrSharing({userId, hasOptedOutOfSaleOrSharing})));
  const isTold = () => {
    const before = attribution.events().length;
    attributionBridge.logEvent('app_opened');
    expect(analytics.hasAdvertisingConsent()).toBe(attribution.events().length > before);
    return attribution.events().length > before;
  };
  const isStored = async () => (await documents.get(`users/${userId}`))?.hasOptedOutOfSaleOrSharing;

  expect(isTold()).toBe(true);
  await choose(true);
  expect([isTold(), await isStored()]).toEqual([false, true]);

  network.setOnline(false);
  await choose(false);
  expect([isTold(), await isStored()]).toEqual([true, true]);
  await act(async () => network.reset());
  await act(() => localServices.clock.advance(5000));
  expect(await isStored()).toBe(false);
  unmount();
});
