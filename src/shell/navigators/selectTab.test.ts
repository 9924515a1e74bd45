import '#/platform/services';

import {selectorCurrentTab} from '#/state/app/appSelectors';

import {createAppStore} from '../store/createAppStore';
import {selectTab} from './selectTab';

test('a tab is reported with the place it was opened from, once', () => {
  const {store} = createAppStore();
  const {analytics} = localServices;
  analytics.clear();
  selectTab('HOME');
  selectTab('EXPLORE');
  selectTab('MY_LIST');
  selectTab('HOME');
  selectTab('ME');
  selectTab('ME');
  expect(analytics.events().map(({parameters}) => parameters)).toEqual([
    {id: 'Explore', place: 'Home', type: 'Explore'},
    {id: 'Home', place: 'My List', type: 'Home', isUpdate: 'false', ai_result: 'fallback'},
    {id: 'Me Tab', place: 'Home', type: 'Profile'},
  ]);
  expect(selectorCurrentTab(store.getState())).toBe('Me Tab');
});
