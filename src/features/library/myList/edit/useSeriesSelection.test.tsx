import {act, renderHook, waitFor} from '@testing-library/react-native';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {createAppStore} from '#/shell/store/createAppStore';
import {setUser} from '#/state/profile/userSlice';
import {onScreen} from '#tests/onScreen';

import {getSavedSeriesIds} from '../getSavedSeriesIds';
import {useSeriesSelection} from './useSeriesSelection';

/** Has saved one series more than a page holds. */
const ROSA = {userId: 'rosa'};

test('all of My List is chosen, also what was not read yet; one can be left out', async () => {
  const {store} = createAppStore();
  store.dispatch(setUser(ROSA));
  await store.dispatch(getSavedSeriesIds(ROSA));
  const {result: list} = renderHook(useSeriesSelection, onScreen(store));
  expect(list.current.series).toHaveLength(15);
  act(() => list.current.toggleAll());
  await waitFor(() => expect(list.current.selection).toHaveLength(16), {timeout: 20 * ONE_SECOND_IN_MS});

  const [first] = list.current.selection;
  act(() => list.current.toggle(first!));
  expect(list.current.selection).toHaveLength(15);
  expect(list.current.selection).not.toContain(first);
});
