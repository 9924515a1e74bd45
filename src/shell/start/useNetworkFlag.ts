import {useEffect} from 'react';

import {clearAllTraces} from '#/analytics/spans/spans';
import {useNetInfo} from '#/core/network/useNetInfo';
import {useAppDispatch} from '#/core/store/hooks';
import {setIsNetworkAvailable} from '#/state/app/appSlice';

/** Keeps the app's network flag, whatever screen is open. */
export function useNetworkFlag() {
  const dispatch = useAppDispatch();
  const {isInternetReachable} = useNetInfo();

  useEffect(() => {
    if (isInternetReachable === null) return;
    // The time without a network says nothing about the app's speed.
    if (!isInternetReachable) clearAllTraces();
    dispatch(setIsNetworkAvailable(isInternetReachable));
  }, [dispatch, isInternetReachable]);
}
