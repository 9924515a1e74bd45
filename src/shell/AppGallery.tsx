/*
 * Shows the component gallery under a navigation container of its own, with toasts, once a launch
 * parameter asks for it.
 */
import {NavigationContainer} from '@react-navigation/native';
import {lazy, Suspense, useEffect} from 'react';

import {useEscapeExitListener} from '#/platform/back/useEscapeExitListener';
import {bootScreen} from '#/platform/bootScreen/bootScreen';
import {launchParameters} from '#/platform/launchParameters/launchParameters';
import {runsOnLocalServices} from '#/platform/services';
import {ToastComponent} from '#/ui/toasts/ToastComponent';

/**
 * Read once, when the module loads. The parameter must be the text `true`, and counts only on
 * local services.
 */
export const isGalleryAsked = runsOnLocalServices && launchParameters.read().gallery === 'true';

/**
 * `lazy` expects a default export, so the named one is wrapped. The gallery's code is loaded when
 * it is first drawn.
 */
const Gallery = lazy(async () => ({default: (await import('#/ui/gallery/Gallery')).Gallery}));

/** The components in place of the app, for those who work on them. */
export function AppGallery() {
  useEffect(() => bootScreen.hide(), []);
  useEscapeExitListener();
  return (
    <NavigationContainer>
      <Suspense fallback={null}>
        <Gallery />
      </Suspense>
      <ToastComponent />
    </NavigationContainer>
  );
}
