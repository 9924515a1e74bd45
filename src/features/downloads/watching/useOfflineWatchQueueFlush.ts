import {useEffect, useRef} from 'react';

import {useNetInfo} from '#/core/network/useNetInfo';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorOfflineWatchEvents} from '#/state/downloads/downloadSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {flushOfflineWatchEvents} from './flushOfflineWatchEvents';

/** Tells the services what was watched as soon as they can be reached. */
export function useOfflineWatchQueueFlush() {
  const dispatch = useAppDispatch();
  const isConfigReady = useAppSelector(selectorIsRemoteConfigInit);
  const {isInternetReachable} = useNetInfo();
  const events = useAppSelector(selectorOfflineWatchEvents);
  const userId = useAppSelector(state => selectorUser(state)?.userId);
  const isFlushing = useRef(false);
  useEffect(() => {
    if (!isConfigReady || isInternetReachable !== true || !userId || events.length === 0) return;
    if (isFlushing.current) return;
    isFlushing.current = true;
    void dispatch(flushOfflineWatchEvents(userId)).finally(() => {
      isFlushing.current = false;
    });
  }, [dispatch, isConfigReady, isInternetReachable, events, userId]);
}
