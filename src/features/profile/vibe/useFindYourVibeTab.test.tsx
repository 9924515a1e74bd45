import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render, waitFor} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {setConfigOverride} from '#/core/storage/configOverrides';
import {getMainScreen} from '#/features/home/document/getMainScreen';
import {createAppStore} from '#/shell/store/createAppStore';

import {useFindYourVibeTab} from './useFindYourVibeTab';
import {VIBE_TABS} from './vibeTabs';

// The demo catalogue loads with the first document.
jest.setTimeout(30 * ONE_SECOND_IN_MS);

const Stack = createNativeStackNavigator();

test('a mood that has been read lets go of a series that is withdrawn', async () => {
  const {store} = createAppStore();
  let shown: string[] = [];
  function Mood() {
    shown = useFindYourVibeTab(VIBE_TABS[0], true).series.map(({videoId}) => videoId);
    return null;
  }
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="ME" component={Mood} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await waitFor(() => expect(shown.length).toBeGreaterThan(1), {timeout: 20 * ONE_SECOND_IN_MS});
  const [first, ...others] = shown;
  setConfigOverride('remove_content_data', JSON.stringify([first]));
  await act(() => store.dispatch(getMainScreen('en')));
  await waitFor(() => expect(shown).toEqual(others));
});
