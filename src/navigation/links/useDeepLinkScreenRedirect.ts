import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {Navigation} from '#/navigation/Navigation';
import {selectorAvailableTabs, selectorPendingScreenRedirect} from '#/state/app/appSelectors';

import {openScreenRedirect} from './openPendingRedirect';

/** Opens the screen that a link left, once nothing covers the tabs. Runs in the tabs' screen. */
export function useDeepLinkScreenRedirect() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const redirect = useAppSelector(selectorPendingScreenRedirect);
  // Before the tabs are decided nobody can tell whether the link's tab exists.
  const areTabsDecided = useAppSelector(selectorAvailableTabs) !== null;
  useEffect(() => {
    if (!isFocused || !areTabsDecided || !redirect) return undefined;
    let isWanted = true;
    Navigation.whenReady(() => isWanted && dispatch(openScreenRedirect(redirect)));
    return () => {
      isWanted = false;
    };
  }, [areTabsDecided, dispatch, isFocused, redirect]);
}
