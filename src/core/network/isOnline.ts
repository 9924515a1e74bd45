import {type NetworkState} from '#/platform/network/network';

/** As long as nobody knows whether the internet can be reached, it can. */
export const isOnline = ({isConnected, isInternetReachable}: NetworkState) =>
  isConnected !== false && isInternetReachable !== false;
