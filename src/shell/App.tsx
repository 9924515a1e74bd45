/*
 * Builds the root of the app: the store outermost, then gestures, dimensions, safe area and the
 * crash boundary, with either the app or the component gallery inside. A `rerenderApp` event
 * raises a counter that serves as a key, and React then discards everything below it and mounts it
 * afresh.
 */
import {useEffect, useState} from 'react';
import {StatusBar, StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {Provider} from 'react-redux';

import {restoreOrientation} from '#/features/playback/landscape/landscapeLock';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {links} from '#/platform/links/links';
import {SafeAreaRoot} from '#/platform/window/SafeAreaRoot';
import {setCurrentTab} from '#/state/app/appSlice';
import {DimensionsProvider} from '#/ui/dimensions/DimensionsProvider';
import {ToastComponent} from '#/ui/toasts/ToastComponent';

import {AppGallery, isGalleryAsked} from './AppGallery';
import {ErrorBoundary} from './crash/ErrorBoundary';
import {ErrorDefaultScreen} from './crash/ErrorDefaultScreen';
import {RootNavigation} from './navigators/RootNavigation';
import {GlobalSheetFocusGuard} from './overlay/GlobalSheetFocusGuard';
import {RootComponents} from './overlay/RootComponents';
import {SplashScreenAnimated} from './splash/SplashScreenAnimated';
import {store} from './store/store';
import {storeForScreens} from './store/storeForScreens';

export function App() {
  // Counted here, above the keyed view, because a counter below it would be thrown away with each
  // restart.
  const restarts = useRestarts();
  // Android opens every window upright.
  useEffect(() => restoreOrientation(), []);
  // The provider stands outside the key, so the store outlives a restart. The crash boundary
  // stands inside, so its caught error doesn't.
  return (
    <Provider store={storeForScreens}>
      <GestureHandlerRootView key={restarts} style={styles.fill}>
        <DimensionsProvider>
          <SafeAreaRoot>
            <StatusBar barStyle="light-content" />
            <ErrorBoundary fallback={ErrorDefaultScreen}>
              {isGalleryAsked ? <AppGallery /> : <AppContent />}
            </ErrorBoundary>
          </SafeAreaRoot>
        </DimensionsProvider>
      </GestureHandlerRootView>
    </Provider>
  );
}

/** Later ones lie above earlier ones. */
function AppContent() {
  // A restart mounts this component again, and with it the splash. Toasts aren't drawn until the
  // splash has ended.
  const [isSplashShown, setIsSplashShown] = useState(true);
  return (
    <>
      <GlobalSheetFocusGuard style={styles.fill}>
        <RootNavigation />
      </GlobalSheetFocusGuard>
      <RootComponents />
      {isSplashShown ? <SplashScreenAnimated onEnd={() => setIsSplashShown(false)} /> : <ToastComponent />}
    </>
  );
}

/** Sign-out, a lost account and the crash screen start the app anew: all but the store is built again. */
function useRestarts() {
  const [restarts, setRestarts] = useState(0);
  useEffect(() => {
    links.setWindowLinkFollowed(false);
    return deviceEvents.subscribe('rerenderApp', () => {
      // Set before the new tree mounts, whereas the first mount of `App` sets it to false.
      links.setWindowLinkFollowed(true);
      store.dispatch(setCurrentTab('Home'));
      // The effect runs once and would see `restarts` as 0 forever. `restarts + 1` would give 1 at
      // every event, and the second restart would leave the key unchanged.
      setRestarts(count => count + 1);
    });
  }, []);
  return restarts;
}

const styles = StyleSheet.create({fill: {flex: 1}});
