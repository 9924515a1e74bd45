import {StackActions} from '@react-navigation/native';

import {dispatch} from '#/core/store/appStore';
import {navigationRef} from '#/navigation/Navigation';
import {Login} from '#/navigation/Navigators';
import {clock} from '#/platform/clock/clock';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {setIsLoadingModalVisible} from '#/state/app/appSlice';

/** Closes all sign-in screens at once, however deep the viewer went. Onboarding goes on behind its curtain. */
export function leaveSignIn(fromOnboarding = false) {
  if (fromOnboarding) dispatch(setIsLoadingModalVisible(true));
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (root?.routes.at(-1)?.name === Login.ROOT)
    navigationRef.dispatch({...StackActions.pop(), target: root.key});
}

/** As long as a screen takes to go. */
const SCREEN_CHANGE_MS = 350;

/** Tells the screen below, which answers only while it is in view. */
export const announceSuccess = (event: 'signInSuccessful' | 'signUpSuccessful') =>
  clock.after(SCREEN_CHANGE_MS, () => deviceEvents.emit(event));
