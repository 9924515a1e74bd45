import '#/platform/services';

import {setCurrentTab} from '#/state/app/appSlice';

import {createAppStore} from '../store/createAppStore';
import {CURRENT_TABS, selectTab} from './selectTab';

test('a tab is reported with the place it was opened from, once', () => {
  const {store} = createAppStore();
  const {analytics} = localServices;
  analytics.clear();
  for (const tab of ['HOME', 'EXPLORE', 'MY_LIST', 'HOME', 'ME', 'ME'] as const) {
    selectTab(tab);
    // As the tab bar does once it has been drawn.
    store.dispatch(setCurrentTab(CURRENT_TABS[tab]));
  }
  expect(analytics.events().map(({parameters}) => parameters)).toEqual([
    {id: 'Explore', place: 'Home', type: 'Explore'},
    {id: 'Home', place: 'My List', type: 'Home', isUpdate: 'false', ai_result: 'fallback'},
    {id: 'Me Tab', place: 'Home', type: 'Profile'},
  ]);
});
