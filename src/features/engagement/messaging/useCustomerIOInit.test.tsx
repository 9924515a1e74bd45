import {act, renderHook, waitFor} from '@testing-library/react-native';

import {createAppStore} from '#/shell/store/createAppStore';
import {selectorIsCustomerIOIdentified} from '#/state/app/appSelectors';
import {setIsSplashScreenHidden} from '#/state/app/appSlice';
import {clearAttributionAiSeries} from '#/state/profile/accountActions';
import {setNotificationToggle, setUser} from '#/state/profile/userSlice';
import {inStore} from '#tests/inStore';

import {useCustomerIOInit} from './useCustomerIOInit';

function mount() {
  const {store} = createAppStore();
  store.dispatch(setUser({userId: 'guest'}));
  renderHook(useCustomerIOInit, inStore(store));
  return store;
}

test('the viewer is known when the launch modals are chosen, their time zone soon after', async () => {
  const store = mount();
  await waitFor(() => expect(selectorIsCustomerIOIdentified(store.getState())).toBe(true));
  expect(localServices.analytics.profileAttributes()).not.toHaveProperty('timezone');
  act(() => void store.dispatch(setIsSplashScreenHidden(true)));
  expect(localServices.analytics.profileAttributes()).toHaveProperty('timezone');
});

test('pushes that a guest has switched off stay off under the account that they sign in to', async () => {
  const store = mount();

  await act(async () => {
    store.dispatch(setNotificationToggle({key: 'newReleases', value: false}));
    store.dispatch(setUser({userId: 'ann', email: 'ann@example.com'}));
    store.dispatch(clearAttributionAiSeries());
  });
  await waitFor(() =>
    expect(localServices.analytics.profileAttributes()).toMatchObject({email: 'ann@example.com'}),
  );
  const attributes = localServices.analytics.profileAttributes();
  expect(attributes).toMatchObject({push_new_releases: false});
  expect(attributes).not.toHaveProperty('push_news_and_updates');
});
