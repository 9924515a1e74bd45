import {renderHook} from '@testing-library/react-native';
import {type PropsWithChildren} from 'react';
import {Provider} from 'react-redux';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {setConfigOverride} from '#/core/storage/configOverrides';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorExploreItems, selectorExploreSeriesIds} from '#/state/discovery/exploreSelectors';

import {getExploreFeed} from './getExploreFeed';
import {useWithdrawnSeries} from './useWithdrawnSeries';

// The demo catalogue loads with the first document.
jest.setTimeout(30 * ONE_SECOND_IN_MS);

test('a withdrawn series leaves the feed there is, and comes in no other', async () => {
  await authService.signInAnonymously();
  const {store} = createAppStore();
  const held = () => selectorExploreItems(store.getState()).map(({series}) => series.videoId);
  await store.dispatch(getExploreFeed({}));
  const [first, ...others] = held();

  setConfigOverride('remove_content_data', JSON.stringify([first]));
  renderHook(useWithdrawnSeries, {
    wrapper: ({children}: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  expect(held()).toEqual(others);

  await store.dispatch(getExploreFeed({}));
  expect(selectorExploreSeriesIds(store.getState())).toContain(first);
  expect(held()).not.toContain(first);
});
