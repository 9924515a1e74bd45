import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render, waitFor} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {createAppStore} from '#/shell/store/createAppStore';
import {setUser} from '#/state/profile/userSlice';

import {getSavedSeriesIds} from '../getSavedSeriesIds';
import {useSeriesSelection} from './useSeriesSelection';

// The demo catalogue loads with the first document.
jest.setTimeout(30 * ONE_SECOND_IN_MS);

const Stack = createNativeStackNavigator();
/** Has saved one series more than a page holds. */
const ROSA = {userId: 'rosa'};

test('all of My List is chosen, also what was not read yet; one can be left out', async () => {
  const {store} = createAppStore();
  store.dispatch(setUser(ROSA));
  await store.dispatch(getSavedSeriesIds(ROSA));
  let list!: ReturnType<typeof useSeriesSelection>;
  function Editor() {
    list = useSeriesSelection();
    return null;
  }
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="editor" component={Editor} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  expect(list.series).toHaveLength(15);
  act(() => list.toggleAll());
  await waitFor(() => expect(list.selection).toHaveLength(16), {timeout: 20 * ONE_SECOND_IN_MS});

  const [first] = list.selection;
  act(() => list.toggle(first!));
  expect(list.selection).toHaveLength(15);
  expect(list.selection).not.toContain(first);
});
