import {getHomeContentKey} from '#/analytics/remoteConfig/getHomeContentKey';
import {ELanguage} from '#/core/constants/enumerations/ELanguage';
import {getToday} from '#/core/constants/time';
import {clearAllConfigOverrides, setConfigOverride} from '#/core/storage/configOverrides';
import {createAppStore} from '#/shell/store/createAppStore';
import {setRemoteConfigInit} from '#/state/app/appSlice';
import {getMainScreenRequest} from '#/state/home/mainScreenRequests';
import {setLanguage, setOnboardingLanguageFinished} from '#/state/language/languageSlice';

import {selectDueHomeScreen} from './dueHomeScreen';

afterEach(clearAllConfigOverrides);

test('a start reads the Home of the day again when a series was removed since', () => {
  setConfigOverride('home_screen_id', '{"en":"home"}');
  const {store} = createAppStore();
  store.dispatch(setLanguage(ELanguage.English));
  store.dispatch(setOnboardingLanguageFinished(true));
  const document = {mainScreenId: 'home', lang: 'en', viewerLanguage: 'en', sectionsTotalCount: 0};
  const held = {...document, mainScreenCacheKey: getHomeContentKey(), sectionsData: [], newSections: []};
  store.dispatch(getMainScreenRequest.fulfilled(held, 'home'));
  expect(selectDueHomeScreen(store.getState(), getToday())).toBeNull();

  setConfigOverride('remove_content_data', '["removed"]');
  store.dispatch(setRemoteConfigInit(true));
  expect(selectDueHomeScreen(store.getState(), getToday())).toContain('removed');
});
