/*
 * Gives the current route's name to components outside the screens, and renders them again when a
 * navigation event brings another name.
 */
import {useSyncExternalStore} from 'react';

import {Navigation, navigationRef} from '#/navigation/Navigation';

/**
 * Hands back the function that removes the listener, which React calls on unmount.
 */
const subscribe = (listener: () => void) => navigationRef.addListener('state', listener);
const getName = () => Navigation.getCurrentRouteName();

/** For what lies above all screens. */
export const useCurrentRouteName = () => useSyncExternalStore(subscribe, getName, getName);
