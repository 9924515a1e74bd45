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

/** While a movie fills a phone's screen, or a player hides the status bar, the screens below keep their layout. */
export function MovieFullscreenLayoutHold({children}: {children: ReactNode}) {
  const isFullscreen = useSelector(selectorIsMoviePlayerFullscreen) && isPhoneDevice();
  // Let go one draw late, when the window has its old shape again.
  const wasFullscreen = useDeferredValue(isFullscreen);
  const live = {dimensions: useDimensions(), insets: useSafeAreaInsets(), frame: useSafeAreaFrame()};
  const [held, setHeld] = useState(live);

  // Nothing else takes the inset at the top from a window that keeps its size.
  const isStatusBarHidden =
    live.frame.width === held.frame.width &&
    live.frame.height === held.frame.height &&
    live.insets.top < held.insets.top;
  const isHeld = isFullscreen || wasFullscreen || isStatusBarHidden;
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
