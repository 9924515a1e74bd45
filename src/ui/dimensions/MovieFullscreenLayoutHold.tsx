import {type ReactNode, useDeferredValue, useState} from 'react';
import {
  SafeAreaFrameContext,
  SafeAreaInsetsContext,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {isPhoneDevice} from '#/core/scaling/scaling';
import {selectorIsMoviePlayerFullscreen} from '#/state/app/appSelectors';

import {DimensionsContext, useDimensions} from './DimensionsContext';

/** While a movie fills a phone's screen, the screens under it keep the layout that they had. */
export function MovieFullscreenLayoutHold({children}: {children: ReactNode}) {
  const isFullscreen = useSelector(selectorIsMoviePlayerFullscreen) && isPhoneDevice();
  // Let go one draw late, when the window has its old shape again.
  const wasFullscreen = useDeferredValue(isFullscreen);
  const live = {dimensions: useDimensions(), insets: useSafeAreaInsets(), frame: useSafeAreaFrame()};
  const [held, setHeld] = useState(live);

  const isHeld = isFullscreen || wasFullscreen;
  const hasChanged =
    held.dimensions !== live.dimensions || held.insets !== live.insets || held.frame !== live.frame;
  if (!isHeld && hasChanged) setHeld(live);

  const shown = isHeld ? held : live;
  return (
    <DimensionsContext value={shown.dimensions}>
      <SafeAreaFrameContext value={shown.frame}>
        <SafeAreaInsetsContext value={shown.insets}>{children}</SafeAreaInsetsContext>
      </SafeAreaFrameContext>
    </DimensionsContext>
  );
}
