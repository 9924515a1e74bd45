import {type BottomSheetModal} from '@gorhom/bottom-sheet';
import {act, renderHook} from '@testing-library/react-native';
import {createRef, type PropsWithChildren} from 'react';

import {runEscapeHandlers} from '#/platform/back/escapeStack';
import {clockControls} from '#/platform/clock/clock';
import {createAppStore} from '#/shell/store/createAppStore';
import {onScreen} from '#tests/onScreen';

import {AsideContext} from './AsideContext';
import {type ModalHandle} from './ModalHandle';
import {useSheetLife} from './useSheetLife';

test('a sheet closes once, also when it is told to while it opens, and keeps back to itself till then', async () => {
  const ref = createRef<ModalHandle>();
  const calls: string[] = [];
  const listeners = {onShown: () => calls.push('opened'), onDismiss: () => calls.push('closed')};
  const {result} = renderHook(() => useSheetLife(ref, listeners), onScreen(createAppStore().store));
  const dismiss = jest.fn();
  const present = jest.fn();
  result.current.sheet.current = {present, dismiss} as unknown as BottomSheetModal;
  const tell = (report: () => void) => act(async () => report());

  await tell(() => ref.current!.present());
  expect(runEscapeHandlers()).toBe(true);
  expect(dismiss).not.toHaveBeenCalled();
  await tell(() => result.current.handleChange(0));
  await tell(() => ref.current!.dismiss());
  expect(dismiss).toHaveBeenCalledTimes(1);
  // Nothing tells of a finger that has caught it.
  await act(() => clockControls.advance(700));
  expect(dismiss).toHaveBeenCalledTimes(2);
  await tell(() => result.current.handleDismiss());
  await act(() => clockControls.advance(700));
  expect(dismiss).toHaveBeenCalledTimes(2);
  await tell(() => result.current.handleDismiss());
  expect(calls).toEqual(['closed']);
  expect(runEscapeHandlers()).toBe(false);

  await tell(() => ref.current!.present());
  await tell(() => result.current.handleChange(0));
  expect(calls).toEqual(['closed', 'opened']);

  // Asked for again while it closes, it comes back and was never gone.
  await tell(() => ref.current!.dismiss());
  await tell(() => ref.current!.present());
  expect(present).toHaveBeenCalledTimes(2);
  await tell(() => result.current.handleDismiss());
  await tell(() => result.current.handleChange(0));
  expect([present.mock.calls.length, calls]).toEqual([3, ['closed', 'opened', 'opened']]);
});

test('a sheet counts as shown once, when nothing lies over it any more', async () => {
  const ref = createRef<ModalHandle>();
  const onShown = jest.fn();
  const {wrapper: Screen} = onScreen(createAppStore().store);
  let isAside = true;
  const wrapper = ({children}: PropsWithChildren) => (
    <Screen>
      <AsideContext value={isAside}>{children}</AsideContext>
    </Screen>
  );
  const {result, rerender} = renderHook(() => useSheetLife(ref, {onShown}), {wrapper});
  result.current.sheet.current = {present: jest.fn()} as unknown as BottomSheetModal;
  await act(async () => ref.current!.present());
  await act(async () => result.current.handleChange(0));
  const seen = [false, true, false].map(isCovered => {
    const before = onShown.mock.calls.length;
    isAside = isCovered;
    rerender({});
    return [before, onShown.mock.calls.length];
  });
  expect(seen).toEqual([
    [0, 1],
    [1, 1],
    [1, 1],
  ]);
});

test('a sheet whose screen goes while it opens is taken along', async () => {
  const ref = createRef<ModalHandle>();
  const {result, unmount} = renderHook(() => useSheetLife(ref, {}), onScreen(createAppStore().store));
  const dismiss = jest.fn();
  result.current.sheet.current = {present: jest.fn(), dismiss} as unknown as BottomSheetModal;
  await act(async () => ref.current!.present());
  unmount();
  expect(dismiss).toHaveBeenCalled();
});
