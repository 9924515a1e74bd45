import NetInfo from '@react-native-community/netinfo';

import {createSignal, type Unsubscribe} from '../signal';

export type NetworkState = {
  type: string;
  isConnected: boolean | null;
  /** null: not known yet. */
  isInternetReachable: boolean | null;
  details: unknown;
};

const changed = createSignal<NetworkState>();
let forced: NetworkState | undefined;
let stopWatching: Unsubscribe | undefined;

const read = ({type, isConnected, isInternetReachable, details}: NetworkState): NetworkState => ({
  type,
  isConnected,
  isInternetReachable,
  details,
});

export const network = {
  /** May fail. */
  fetch: async (): Promise<NetworkState> => forced ?? read(await NetInfo.fetch()),
  /** The listener may run before this returns. */
  subscribe(listener: (state: NetworkState) => void): Unsubscribe {
    stopWatching ??= NetInfo.addEventListener(state => {
      if (!forced) changed.emit(read(state));
    });
    const unsubscribe = changed.subscribe(listener);
    void network.fetch().then(listener, () => undefined);
    return unsubscribe;
  },
};

export const networkControls = {
  get isOnline() {
    return forced
      ? forced.isConnected === true
      : typeof navigator === 'undefined' || navigator.onLine !== false;
  },
  setOnline(online: boolean) {
    forced = {
      type: online ? 'wifi' : 'none',
      isConnected: online,
      isInternetReachable: online,
      details: null,
    };
    changed.emit(forced);
  },
  reset() {
    forced = undefined;
    void NetInfo.fetch().then(
      state => changed.emit(read(state)),
      () => undefined,
    );
  },
};
