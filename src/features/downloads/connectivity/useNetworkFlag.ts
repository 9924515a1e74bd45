import {useEffect} from 'react';

import {clearAllTraces} from '#/analytics/spans/spans';
import {useNetInfo} from '#/core/network/useNetInfo';
import {findRequest} from '#/core/store/createRequest';
import {useAppDispatch} from '#/core/store/hooks';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {selectorFailedRequests, selectorNetworkAvailable} from '#/state/app/appSelectors';
import {setFailedRequests, setIsNetworkAvailable} from '#/state/app/appSlice';

/** Keeps the app's network flag, whatever screen is open, and makes up for what failed without a network. */
export function useNetworkFlag() {
  const dispatch = useAppDispatch();
  const {isInternetReachable} = useNetInfo();

  useEffect(() => {
    if (isInternetReachable === true) dispatch(comeOnline());
    if (isInternetReachable === false) {
      // The time without a network says nothing about the app's speed.
      clearAllTraces();
      dispatch(setIsNetworkAvailable(false));
    }
  }, [dispatch, isInternetReachable]);
}

const comeOnline = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const wasOnline = selectorNetworkAvailable(getState());
  dispatch(setIsNetworkAvailable(true));
  const failed = selectorFailedRequests(getState());
  if (wasOnline || !failed.length) return;
  // Emptied first: what fails again belongs into the new list.
  dispatch(setFailedRequests([]));
  for (const {type, payload} of failed) {
    const start = findRequest(type);
    if (start) dispatch(start(payload));
  }
};
