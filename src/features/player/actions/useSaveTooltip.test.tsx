import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {clockControls} from '#/platform/clock/clock';
import {createAppStore} from '#/shell/store/createAppStore';
import {
  selectorIsSaveTooltipVisible,
  selectorSaveTooltipDismissedSeriesIds,
} from '#/state/library/savedSelectors';

import {useSaveTooltip} from './useSaveTooltip';

const Stack = createNativeStackNavigator();

test('an invitation counts as seen when another series takes its place', async () => {
  jest.replaceProperty(appLaunchParamsUtils, 'forceSaveTooltipEligible', true);
  const {store} = createAppStore();
  function Cell({seriesId}: {seriesId: string}) {
    useSaveTooltip({seriesId, isInViewport: true, controlsVisible: true, isLastEpisode: false});
    return null;
  }
  const draw = (seriesId: string) => (
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="player">{() => <Cell key={seriesId} seriesId={seriesId} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
  const {rerender} = render(draw('first'));
  await act(() => clockControls.advance(1_500));
  expect(selectorIsSaveTooltipVisible(store.getState())).toBe(true);
  rerender(draw('second'));
  expect(selectorSaveTooltipDismissedSeriesIds(store.getState())).toEqual(['first']);
  expect(selectorIsSaveTooltipVisible(store.getState())).toBe(false);
});
