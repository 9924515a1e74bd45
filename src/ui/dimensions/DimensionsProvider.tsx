import {type ReactNode, useEffect, useLayoutEffect, useState, useSyncExternalStore} from 'react';
import {type LayoutChangeEvent, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {updateDimensions} from '#/core/scaling/scaling';
import {clock, type CancelTimer} from '#/platform/clock/clock';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {deviceWindow, type WindowSize} from '#/platform/window/deviceWindow';
import {selectorHasEnteredLargeScreen, selectorIsMoviePlayerFullscreen} from '#/state/app/appSelectors';
import {markHasEnteredLargeScreen} from '#/state/app/appSlice';

import {DimensionsContext} from './DimensionsContext';
import {getDimensionsInfo} from './DimensionsInfo';
import {
  ROTATION_ANCHORING_EVENT,
  ROTATION_SETTLED_EVENT,
  ROTATION_WINDOW_SIZE_EVENT,
  setNativeScrollAnchoringPending,
  setRotationSettling,
} from './rotation';
import {reportRotationLayout} from './rotationDrawGate';

const LONGEST_ANCHORING = 4000;

/** Owns the app's view of the window, for the layout record and for the scaling functions. */
export function DimensionsProvider({children}: {children: ReactNode}) {
  const {width, height, adopt} = useWindowSize();
  const fontScale = useSyncExternalStore(deviceWindow.subscribe, deviceWindow.fontScale);
  // Before the children are drawn: their style factories read the scaling functions.
  updateDimensions(width, height, fontScale);
  useRotationEvents(adopt);
  useLargeScreenMark(width);

  useLayoutEffect(() => reportRotationLayout(width, height), [width, height]);
  // Effects run from the leaves up: a list that follows this commit has read the flag before.
  useEffect(() => setNativeScrollAnchoringPending(false), [width, height]);

  function handleLayout({nativeEvent: {layout}}: LayoutChangeEvent) {
    if (layout.width > 0 && layout.height > 0) adopt(layout);
  }

  return (
    <View style={styles.root} onLayout={handleLayout}>
      <DimensionsContext value={getDimensionsInfo(width, height, fontScale)}>{children}</DimensionsContext>
    </View>
  );
}

/** The platform's window size until the root view is laid out or a rotation announced. */
function useWindowSize() {
  const platformSize = useSyncExternalStore(deviceWindow.subscribe, deviceWindow.window);
  const [measured, setMeasured] = useState<WindowSize>();
  const adopt = ({width, height}: WindowSize) =>
    setMeasured(old => (old?.width === width && old.height === height ? old : {width, height}));
  const {width, height} = measured ?? platformSize;
  return {width, height, adopt};
}

function useRotationEvents(adopt: (size: WindowSize) => void) {
  useEffect(() => {
    let cancelAnchoring: CancelTimer | undefined;
    const unsubscribes = [
      deviceEvents.subscribe<WindowSize>(ROTATION_WINDOW_SIZE_EVENT, size => {
        setRotationSettling(true);
        adopt(size);
      }),
      deviceEvents.subscribe(ROTATION_ANCHORING_EVENT, () => {
        setNativeScrollAnchoringPending(true);
        cancelAnchoring?.();
        cancelAnchoring = clock.after(LONGEST_ANCHORING, () => setNativeScrollAnchoringPending(false));
      }),
      deviceEvents.subscribe(ROTATION_SETTLED_EVENT, () => setRotationSettling(false)),
    ];
    return () => {
      cancelAnchoring?.();
      for (const unsubscribe of unsubscribes) unsubscribe();
    };
  }, [adopt]);
}

function useLargeScreenMark(width: number) {
  const dispatch = useDispatch();
  const hasEntered = useSelector(selectorHasEnteredLargeScreen);
  const isMovieFullscreen = useSelector(selectorIsMoviePlayerFullscreen);
  const {isLargeScreen} = getDimensionsInfo(width, 0);
  useEffect(() => {
    if (isLargeScreen && !hasEntered && !isMovieFullscreen) dispatch(markHasEnteredLargeScreen());
  }, [dispatch, hasEntered, isLargeScreen, isMovieFullscreen]);
}

const styles = StyleSheet.create({root: {flex: 1}});
