import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {initializeLaunchParamConfigs} from '#/core/launchParameters/initializeLaunchParamConfigs';
import {clearAllConfigOverrides} from '#/core/storage/configOverrides';
import {type AppDispatch} from '#/core/store/RootState';
import {clipboard} from '#/platform/clipboard/clipboard';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {setNotificationPermission} from '#/state/app/appSlice';
import {
  setCountry,
  setIsCustomerIOTester,
  setIsOrganic,
  setIsRetargeting,
  setOnboardingFinished,
  setSessionCounter,
  setUserCreatedAt,
} from '#/state/profile/userSlice';
import {setIncludeStageSeries, setIsTester} from '#/state/qa/cheatsSlice';

import {handleToggleConfigMode} from '../configuration/handleToggleConfigMode';

/** Puts the app into the state that a test launch asks for. A parameter that isn't given changes nothing. */
export function applyLaunchParameters(dispatch: AppDispatch) {
  appLaunchParamsUtils.initialize();
  const given = appLaunchParamsUtils.getParametersSummary();

  // Overrides of an earlier test launch stay through launches with other parameters only.
  if (given.hasConfigOverrides) initializeLaunchParamConfigs();
  else if (!given.hasParams) clearAllConfigOverrides();

  if (given.skipOnboarding) dispatch(setOnboardingFinished(true));
  if (given.isTester !== null) {
    dispatch(setIsTester(given.isTester));
    AnalyticsModule.getInstance().setUserProperty('is_tester', given.isTester);
  }
  if (given.isOrganic !== null) dispatch(setIsOrganic(given.isOrganic));
  if (given.isRetargeting !== null) dispatch(setIsRetargeting(given.isRetargeting));
  if (given.isCustomerIOTester !== null) dispatch(setIsCustomerIOTester(given.isCustomerIOTester));
  if (given.country) dispatch(setCountry(given.country));
  if (given.sessionCounter !== null) dispatch(setSessionCounter(given.sessionCounter));
  if (given.isTestConfig !== null) void dispatch(handleToggleConfigMode({isTester: given.isTestConfig}));
  if (given.includeStageSeries !== null) dispatch(setIncludeStageSeries(given.includeStageSeries));
  const createdAt = appLaunchParamsUtils.getSimulatedUserCreatedAt();
  if (createdAt) dispatch(setUserCreatedAt(createdAt));
  if (given.notificationsDisabled) dispatch(setNotificationPermission('blocked'));
  if (given.saveAppBuildVersion) {
    clipboard.write(`${deviceFacts.appVersion} (${deviceFacts.appBuild})`).catch(() => undefined);
  }
}
