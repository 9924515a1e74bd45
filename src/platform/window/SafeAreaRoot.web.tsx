import {type ReactNode, useSyncExternalStore} from 'react';
import {SafeAreaFrameContext, SafeAreaProvider} from 'react-native-safe-area-context';

import {deviceWindow} from './deviceWindow';

const NO_INSETS = {top: 0, right: 0, bottom: 0, left: 0};

/** The package reads the page's size only once; this keeps the frame with the page. */
export function SafeAreaRoot({children}: {children: ReactNode}) {
  const size = useSyncExternalStore(deviceWindow.subscribe, deviceWindow.window);
  const frame = {x: 0, y: 0, ...size};
  return (
    <SafeAreaProvider initialMetrics={{insets: NO_INSETS, frame}}>
      <SafeAreaFrameContext.Provider value={frame}>{children}</SafeAreaFrameContext.Provider>
    </SafeAreaProvider>
  );
}
