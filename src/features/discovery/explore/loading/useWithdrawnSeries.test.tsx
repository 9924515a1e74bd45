import {renderHook} from '@testing-library/react-native';

import {setConfigOverride} from '#/core/storage/configOverrides';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorExploreItems, selectorExploreSeriesIds} from '#/state/discovery/exploreSelectors';
import {inStore} from '#tests/inStore';

import {getExploreFeed} from './getExploreFeed';
import {useWithdrawnSeries} from './useWithdrawnSeries';

test('a withdrawn series leaves the feed there is, and comes in no other', async () => {
  await authService.signInAnonymously();
  const {store} = createAppStore();
  const held = () => selectorExploreItems(store.getState()).map(({series}) => series.videoId);
  await store.dispatch(getExploreFeed({}));
  const [first, ...others] = held();

  setConfigOverride('remove_content_data', JSON.stringify([first]));
  renderHook(useWithdrawnSeries, inStore(store));
  expect(held()).toEqual(others);

  await store.dispatch(getExploreFeed({}));
  expect(selectorExploreSeriesIds(store.getState())).toContain(first);
  expect(held()).not.toContain(first);
});
