import {renderHook} from '@testing-library/react-native';
import {type PropsWithChildren} from 'react';
import {SafeAreaFrameContext, SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';

import {createAppStore} from '#/shell/store/createAppStore';
import {inStore} from '#tests/inStore';

import {MovieFullscreenLayoutHold} from './MovieFullscreenLayoutHold';

test('a hidden status bar moves nothing below the player, another window does', () => {
  const {wrapper: Store} = inStore(createAppStore().store);
  const device = {top: 24, width: 400, height: 800};
  const Device = ({children}: PropsWithChildren) => (
    <Store>
      <SafeAreaFrameContext value={{x: 0, y: 0, width: device.width, height: device.height}}>
        <SafeAreaInsetsContext value={{top: device.top, right: 0, bottom: 0, left: 0}}>
          <MovieFullscreenLayoutHold>{children}</MovieFullscreenLayoutHold>
        </SafeAreaInsetsContext>
      </SafeAreaFrameContext>
    </Store>
  );
  const {result, rerender} = renderHook(() => useSafeAreaInsets(), {wrapper: Device});
  const topAfter = (change: Partial<typeof device>) => {
    Object.assign(device, change);
    rerender({});
    return result.current.top;
  };
  expect(topAfter({top: 0})).toBe(24);
  expect(topAfter({top: 24})).toBe(24);
  // The lower half of a shared screen.
  expect(topAfter({top: 0, height: 380})).toBe(0);
});
