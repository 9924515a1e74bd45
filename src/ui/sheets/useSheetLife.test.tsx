import {type BottomSheetModal} from '@gorhom/bottom-sheet';
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import {createRef} from 'react';

import {runEscapeHandlers} from '#/platform/back/escapeStack';

import {type ModalHandle} from './ModalHandle';
import {useSheetLife} from './useSheetLife';

const Stack = createNativeStackNavigator();

test('a sheet closes once, also when it is told to while it opens, and keeps back to itself till then', async () => {
  const ref = createRef<ModalHandle>();
  const calls: string[] = [];
  let control!: ReturnType<typeof useSheetLife>;
  function Sheet() {
    control = useSheetLife(ref, {
      onShown: () => calls.push('opened'),
      onDismiss: () => calls.push('closed'),
    });
    return null;
  }
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="screen" component={Sheet} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const dismiss = jest.fn();
  const present = jest.fn();
  control.sheet.current = {present, dismiss} as unknown as BottomSheetModal;
  const tell = (report: () => void) => act(async () => report());

  await tell(() => ref.current!.present());
  expect(runEscapeHandlers()).toBe(true);
  expect(dismiss).not.toHaveBeenCalled();
  await tell(() => control.handleChange(0));
  await tell(() => ref.current!.dismiss());
  expect(dismiss).toHaveBeenCalledTimes(1);
  await tell(() => control.handleDismiss());
  await tell(() => control.handleDismiss());
  expect(calls).toEqual(['closed']);
  expect(runEscapeHandlers()).toBe(false);

  await tell(() => ref.current!.present());
  await tell(() => control.handleChange(0));
  expect(calls).toEqual(['closed', 'opened']);

  // Asked for again while it closes, it comes back and was never gone.
  await tell(() => ref.current!.dismiss());
  await tell(() => ref.current!.present());
  expect(present).toHaveBeenCalledTimes(2);
  await tell(() => control.handleDismiss());
  await tell(() => control.handleChange(0));
  expect([present.mock.calls.length, calls]).toEqual([3, ['closed', 'opened', 'opened']]);
});
