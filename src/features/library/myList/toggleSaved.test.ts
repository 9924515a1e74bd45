import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorIsSeriesSaved} from '#/state/library/savedSelectors';
import {setUser} from '#/state/profile/userSlice';

import {toggleSaved} from './toggleSaved';

const {analytics, clock, documents} = localServices;

test('a series goes on My List and off again, and events tell of both', async () => {
  const {store} = createAppStore();
  const series = {videoId: 'clause_nine', name: 'Clause Nine'};
  analytics.clear();
  toggleSaved(series, {place: 'Home'});
  expect(analytics.events()).toEqual([]);

  store.dispatch(setUser({userId: 'viewer'}));
  for (const isSaved of [true, false]) {
    toggleSaved(series, {place: 'Home'});
    await documents.get('users/viewer');
    await clock.advance(ONE_SECOND_IN_MS);
    expect(selectorIsSeriesSaved(store.getState(), 'clause_nine')).toBe(isSaved);
  }
  const said = {series_id: 'clause_nine', series_name: 'Clause Nine', place: 'Home'};
  expect(analytics.events().map(({name, parameters}) => [name, parameters])).toEqual([
    ['series_add_favourite', expect.objectContaining(said)],
    ['series_remove_favourite', expect.objectContaining(said)],
  ]);
});
