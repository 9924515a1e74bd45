import {act, renderHook} from '@testing-library/react-native';

import {getAlternativeConfigsSummary} from '#/core/storage/configOverrides';
import {clipboard} from '#/platform/clipboard/clipboard';
import {launchParameters} from '#/platform/launchParameters/launchParameters';
import {createAppStore} from '#/shell/store/createAppStore';
import {setUser} from '#/state/profile/userSlice';
import {inStore} from '#tests/inStore';

import {useAppLaunchParams} from './useAppLaunchParams';

function launchWith(parameters: Record<string, string>) {
  jest.spyOn(launchParameters, 'read').mockReturnValue(parameters);
  const {store} = createAppStore();
  renderHook(useAppLaunchParams, inStore(store));
  return store;
}

test('a launch puts the app into the state that it names', () => {
  const written = jest.spyOn(clipboard, 'write').mockResolvedValue();
  const store = launchWith({
    skipOnboarding: 'true',
    country: 'de',
    sessionCounter: '4',
    isOrganic: 'false',
    notificationsDisabled: 'false',
    saveUserIdToClipboard: 'true',
  });
  expect(store.getState().User).toMatchObject({
    onboardingFinished: true,
    country: 'DE',
    sessionCounter: 4,
    isOrganic: false,
  });
  expect(store.getState().App.notificationPermission).toBeNull();
  expect(written).not.toHaveBeenCalled();
  act(() => void store.dispatch(setUser({userId: 'A'})));
  expect(written).toHaveBeenCalledWith('A');
});

test('configuration overrides stay until a launch without any parameter', () => {
  const overrides = () => getAlternativeConfigsSummary().configs;
  launchWith({c_enable_movies: 'true'});
  expect(overrides()).toEqual({enable_movies: 'true'});
  launchWith({country: 'de'});
  expect(overrides()).toEqual({enable_movies: 'true'});
  launchWith({});
  expect(overrides()).toEqual({});
});
