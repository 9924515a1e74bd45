import {useEffect, useState, useSyncExternalStore} from 'react';

import {network, type NetworkState} from '#/platform/network/network';

import {getIsForcedOffline, subscribeForcedOffline} from './forcedOffline';

const UNKNOWN: NetworkState = {
  type: 'unknown',
  isConnected: null,
  isInternetReachable: null,
  details: null,
};
const OFFLINE: NetworkState = {
  type: 'none',
  isConnected: false,
  isInternetReachable: false,
  details: null,
};

/** The live state of the network. */
export function useNetInfo() {
  const [state, setState] = useState(UNKNOWN);
  useEffect(() => network.subscribe(setState), []);
  return useSyncExternalStore(subscribeForcedOffline, getIsForcedOffline) ? OFFLINE : state;
}
