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
let told: NetworkState | undefined;
let isWatching = false;

function watch() {
  if (isWatching) return;
  isWatching = true;
  NetInfo.addEventListener(state => {
    told = state;
    if (!forced) changed.emit(state);
  });
}

export const network = {
  /** May fail. */
  fetch: async (): Promise<NetworkState> => forced ?? NetInfo.fetch(),
  /** The listener may run before this returns. */
  subscribe(listener: (state: NetworkState) => void): Unsubscribe {
    watch();
    const unsubscribe = changed.subscribe(listener);
    void network.fetch().then(listener, () => undefined);
    return unsubscribe;
  },
};

export const networkControls = {
  get isOnline() {
    if (forced) return forced.isConnected === true;
    // Only a browser answers at once.
    const isOnLine = globalThis.navigator?.onLine as boolean | undefined;
    if (isOnLine === undefined) watch();
    return isOnLine ?? told?.isConnected !== false;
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
    void NetInfo.fetch().then(changed.emit, () => undefined);
  },
};
