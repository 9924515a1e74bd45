import '#tests/asNormalBuild';

import {act, render, renderHook, screen} from '@testing-library/react-native';

import {initRemoteConfigWithDefaults} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {clearAllConfigOverrides, setConfigOverride} from '#/core/storage/configOverrides';
import {createAppStore} from '#/shell/store/createAppStore';
import {setRemoteConfigInit} from '#/state/app/appSlice';
import {setMobileAdId, setUser} from '#/state/profile/userSlice';
import {
  setCheatsEnabled,
  setIsChooseTimeFlowShown,
  setUseServerTimeModalVisible,
} from '#/state/qa/cheatsSlice';
import {inStore} from '#tests/inStore';

import {handleToggleConfigMode} from '../configuration/handleToggleConfigMode';
import {TesterTools} from './TesterTools';
import {useIsCheatsAllowed} from './useIsCheatsAllowed';

const {remoteConfig} = localServices;
const NO_AD_ID = '00000000-0000-0000-0000-000000000000';

async function start(listed: unknown) {
  remoteConfig.reset();
  remoteConfig.update({whitelisted_devices: listed});
  await initRemoteConfigWithDefaults();
  return createAppStore().store;
}

afterEach(clearAllConfigOverrides);

test.each([
  ['an account on the list', [{id: 'ann'}], {userId: 'ann'}, true],
  ['another account', [{id: 'ann'}], {userId: 'ben'}, false],
  ['a device on the list', [{id: 'phone'}], {userId: 'ben', adId: 'phone'}, true],
  ['a device that says nothing of itself', [{id: NO_AD_ID}], {userId: 'ben', adId: NO_AD_ID}, false],
  ['its account, though', [{id: NO_AD_ID}, {id: 'ben'}], {userId: 'ben', adId: NO_AD_ID}, true],
  ['nobody yet', [{id: ''}, {}], {}, false],
  ['anybody by a list that is none', 'everybody', {userId: 'ben'}, false],
])('lets in %s: %j', async (_, listed, {userId, adId}: {userId?: string; adId?: string}, isAllowed) => {
  // Whoever can start the app with parameters can write this.
  setConfigOverride('whitelisted_devices', '[{"id": "ben"}]');
  const store = await start(listed);
  if (userId) store.dispatch(setUser({userId}));
  if (adId) store.dispatch(setMobileAdId(adId));
  const {result} = renderHook(useIsCheatsAllowed, inStore(store));
  expect(result.current).toBe(false);
  act(() => void store.dispatch(setRemoteConfigInit(true)));
  expect(result.current).toBe(isAllowed);
});

test('a start that a tester’s link holds up goes on for anybody else', async () => {
  const store = await start([{id: 'ann'}]);
  store.dispatch(setCheatsEnabled(true));
  store.dispatch(setIsChooseTimeFlowShown(true));
  store.dispatch(setUseServerTimeModalVisible(true));
  store.dispatch(setRemoteConfigInit(true));
  render(<TesterTools />, inStore(store));
  // It may be a tester who comes.
  expect(store.getState().Cheats.isChooseTimeFlowShown).toBe(true);
  act(() => void store.dispatch(setUser({userId: 'ben'})));
  expect(store.getState().Cheats).toMatchObject({
    isChooseTimeFlowShown: false,
    useServerTimeModalVisible: false,
  });
  expect(screen.queryByTestId('cheats_open_btn')).toBeNull();
});

test('testers get a configuration of their own, also after a restart, until they leave it', async () => {
  const store = await start([]);
  const {getMainScreenAbcVariant} = await import('#/analytics/remoteConfig/remoteConfigGetters');
  const isTestConfigAtStart = () => createAppStore().store.getState().Cheats.isTestConfig;
  expect(getMainScreenAbcVariant()).toBe('A');

  await store.dispatch(handleToggleConfigMode({isTester: true}));
  expect(store.getState().Cheats.isTestConfig).toBe(true);
  expect(getMainScreenAbcVariant()).toBe('C');
  expect(isTestConfigAtStart()).toBe(true);

  // Without the server's answer nothing has changed.
  localServices.network.setOnline(false);
  await store.dispatch(handleToggleConfigMode({isTester: false}));
  localServices.network.reset();
  expect(store.getState().Cheats.isTestConfig).toBe(true);

  await store.dispatch(handleToggleConfigMode({isTester: false}));
  expect(getMainScreenAbcVariant()).toBe('A');
  expect(isTestConfigAtStart()).toBe(false);
});
