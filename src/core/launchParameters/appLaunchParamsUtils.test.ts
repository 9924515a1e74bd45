import {launchParameters} from '#/platform/launchParameters/launchParameters';

import {getAlternativeConfigsSummary} from '../storage/configOverrides';
import {appLaunchParamsUtils} from './appLaunchParamsUtils';
import {initializeLaunchParamConfigs} from './initializeLaunchParamConfigs';

function launchWith(parameters: Record<string, string>) {
  jest.spyOn(launchParameters, 'read').mockReturnValue(parameters);
  appLaunchParamsUtils.initialize();
}

test('values are read by their kind; what makes no sense is not given', () => {
  launchWith({
    skipOnboarding: 'true',
    isOrganic: 'false',
    isTester: 'maybe',
    sessionCounter: '3',
    toastVisibilityTimeMs: 'long',
    playerFailHost: 'aws',
    attrPlace: 'nowhere',
    language: 'xx',
    attr_campaign: 'spring',
  });
  expect(appLaunchParamsUtils).toMatchObject({
    skipOnboarding: true,
    isOrganic: false,
    isTester: null,
    sessionCounter: 3,
    toastVisibilityTimeMs: null,
    playerFailHost: 'aws',
    attrPlace: null,
    language: null,
  });
  expect(appLaunchParamsUtils.getAttributionOverrides()).toEqual({campaign: 'spring'});
  expect(appLaunchParamsUtils.getParametersSummary()).toMatchObject({
    hasParams: true,
    hasConfigOverrides: false,
  });
});

test('configuration overrides are stored as their getters read them', () => {
  launchWith({
    c_enable_movies: 'TRUE',
    c_: 'nameless',
    rcj_search_tags: ' [1, 2] ',
    rcj_kelvoran_channel: `'{"enabled": true}'`,
    rcj_hidden_tags: '[broken',
    country: 'de',
  });
  initializeLaunchParamConfigs();
  expect(getAlternativeConfigsSummary().configs).toEqual({
    enable_movies: 'TRUE',
    search_tags: '[1,2]',
    kelvoran_channel: '{"enabled":true}',
    hidden_tags: '[broken',
  });
});
