import {renderHook} from '@testing-library/react-native';

import {remoteConfigService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {setIsLoadingModalVisible, setOnboardingLateAttribution} from '#/state/app/appSlice';
import {inStore} from '#tests/inStore';

import {useCurtainRun} from './useCurtainRun';

const {clock, remoteConfig} = localServices;

test.each([1_000, 2_500])('a series that comes after %d ms starts behind the curtain', async arrival => {
  localServices.reset();
  remoteConfig.update({onboarding_late_attribution_variant: 'C'});
  await remoteConfigService.fetchAndActivate();
  const {store} = createAppStore();
  store.dispatch(setIsLoadingModalVisible(true));
  renderHook(() => useCurtainRun({prepares: 2_000, handsOver: 2_000, lowers: 3_000}), inStore(store));
  await clock.advance(arrival);
  store.dispatch(setOnboardingLateAttribution({seriesId: 'one', deferred: true}));
  await clock.advance(3_000 - arrival);
  expect(store.getState().App).toMatchObject({
    pendingPlayerRedirect: {videoId: 'one'},
    isForceStartCurtainUp: true,
    isLoadingModalVisible: true,
  });
});
