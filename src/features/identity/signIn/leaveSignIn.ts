import {StackActions} from '@react-navigation/native';
import i18next from 'i18next';

import {dispatch} from '#/core/store/appStore';
import {Navigation, navigationRef} from '#/navigation/Navigation';
import {Login, Tabs} from '#/navigation/Navigators';
import {clock} from '#/platform/clock/clock';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {setIsLoadingModalVisible} from '#/state/app/appSlice';

import {showToast} from '../showToast';

/** Closes all sign-in screens at once, however deep the viewer went. Onboarding goes on behind its curtain. */
export function leaveSignIn(fromOnboarding = false) {
  if (fromOnboarding) dispatch(setIsLoadingModalVisible(true));
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (root?.routes.at(-1)?.name === Login.ROOT)
    navigationRef.dispatch({...StackActions.pop(), target: root.key});
}

/** Tells later whether the viewer has closed the sign-in screens meanwhile: they want to stay who they are. */
export function watchForLeaving() {
  const wasOpen = Navigation.has(Login.ROOT);
  return () => wasOpen && !Navigation.has(Login.ROOT);
}

/** As long as a screen takes to go. */
const SCREEN_CHANGE_MS = 350;

const TITLES = {signInSuccessful: 'loginSuccessful', signUpSuccessful: 'signUpSuccessful'} as const;

/** Tells the screen below. Only the Me tab has a sheet for it. */
export const announceSuccess = (event: keyof typeof TITLES) =>
  clock.after(SCREEN_CHANGE_MS, () => {
    deviceEvents.emit(event);
    if (Navigation.getCurrentRouteName() !== Tabs.ME) showToast('success', i18next.t(TITLES[event]));
  });
