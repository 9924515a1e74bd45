import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';

import {selectorPendingPlayerRedirect} from '#/app/state/appSelectors';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';

import {openPlayerRedirect} from './openPendingRedirect';

/** Opens the series that a link left, once nothing covers the tabs. Runs in the tabs' screen. */
export function useDeepLinkPlayerRedirect() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const redirect = useAppSelector(selectorPendingPlayerRedirect);
  useEffect(() => {
    if (isFocused && redirect) dispatch(openPlayerRedirect(redirect));
  }, [dispatch, isFocused, redirect]);
}
