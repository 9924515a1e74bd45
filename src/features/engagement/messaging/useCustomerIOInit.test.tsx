import {act, renderHook, waitFor} from '@testing-library/react-native';
import {type PropsWithChildren} from 'react';
import {Provider} from 'react-redux';

import {createAppStore} from '#/shell/store/createAppStore';
import {setIsSplashScreenHidden} from '#/state/app/appSlice';
import {clearAttributionAiSeries} from '#/state/profile/accountActions';
import {setNotificationToggle, setUser} from '#/state/profile/userSlice';

import {useCustomerIOInit} from './useCustomerIOInit';

test('pushes that a guest has switched off stay off under the account that they sign in to', async () => {
  const {store} = createAppStore();
  store.dispatch(setIsSplashScreenHidden(true));
  store.dispatch(setUser({userId: 'guest'}));
  store.dispatch(setNotificationToggle({key: 'newReleases', value: false}));
  const wrapper = ({children}: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  renderHook(useCustomerIOInit, {wrapper});

  await act(async () => {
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
