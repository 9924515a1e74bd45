import {type ReactNode} from 'react';
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import {clockControls} from '#/platform/clock/clock';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {deviceWindow} from '#/platform/window/deviceWindow';
import {createAppStore} from '#/shell/store/createAppStore';
import {setIsHorizontalFinishPending, setIsHorizontalFormat} from '#/state/playback/playerSlice';
import {DimensionsProvider} from '#/ui/dimensions/DimensionsProvider';

import {useFormatCurtain} from './useFormatCurtain';

const Stack = createNativeStackNavigator();

async function openPlayer(width: number, height: number) {
  jest.spyOn(deviceWindow, 'screen').mockReturnValue({width, height});
  const {store} = createAppStore();
  let phase = '';
  function Player(): ReactNode {
    phase = useFormatCurtain();
    return null;
  }
  render(
    <Provider store={store}>
      <DimensionsProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="player" component={Player} />
          </Stack.Navigator>
        </NavigationContainer>
      </DimensionsProvider>
    </Provider>,
  );
  const turnTo = (...[across, down]: [number, number]) =>
    act(async () => deviceEvents.emit('qv:rotationWindowSize', {width: across, height: down}));
  await turnTo(width, height);
  return {
    turnTo,
    setHorizontal: (isHorizontal: boolean) =>
      act(async () => void store.dispatch(setIsHorizontalFormat(isHorizontal))),
    finish: () => act(async () => void store.dispatch(setIsHorizontalFinishPending(true))),
    async after(milliseconds: number) {
      await act(() => clockControls.advance(milliseconds));
      return phase;
    },
  };
}

test('the curtain rises soon after the phone has turned, and at last when it never does', async () => {
  const {turnTo, setHorizontal, after} = await openPlayer(375, 812);
  expect(await after(0)).toBe('idle');
  await setHorizontal(true);
  expect(await after(300)).toBe('dimming');
  await turnTo(812, 375);
  expect(await after(50)).toBe('dimming');
  expect(await after(200)).toBe('revealing');
  expect(await after(250)).toBe('idle');

  await setHorizontal(false);
  expect(await after(1_000)).toBe('dimming');
  await setHorizontal(true);
  await setHorizontal(false);
  expect(await after(1_000)).toBe('dimming');
  expect(await after(550)).toBe('revealing');
});

test('on a tablet only the picture changes', async () => {
  const {setHorizontal, after} = await openPlayer(800, 1280);
  await setHorizontal(true);
  expect(await after(200)).toBe('dimming');
  expect(await after(250)).toBe('revealing');
});

test('a player that is left in landscape has no curtain', async () => {
  const {setHorizontal, finish, after} = await openPlayer(375, 812);
  await setHorizontal(true);
  await after(1_600);
  await after(300);
  await finish();
  await setHorizontal(false);
  expect(await after(0)).toBe('idle');
});
