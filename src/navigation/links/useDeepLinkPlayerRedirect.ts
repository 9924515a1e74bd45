import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorPendingPlayerRedirect} from '#/state/app/appSelectors';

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
