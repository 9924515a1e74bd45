import NetInfo from '@react-native-community/netinfo';

import {createSignal, type Unsubscribe} from '../signal';
import {onWindowChange} from './onWindowChange';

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

NetInfo.addEventListener(state => {
  told = state;
  if (!forced) changed.emit(state);
});

onWindowChange(() => void NetInfo.refresh());

export const network = {
  /** May fail. */
  fetch: async (): Promise<NetworkState> => forced ?? NetInfo.fetch(),
  /** Looks again at once; listeners hear of a change. May fail. */
  refresh: async (): Promise<NetworkState> => forced ?? NetInfo.refresh(),
  /** Tells the present state soon, then each change. */
  subscribe(listener: (state: NetworkState) => void): Unsubscribe {
    const unsubscribe = changed.subscribe(listener);
    let isOver = false;
    void network.fetch().then(
      state => isOver || listener(state),
      () => undefined,
    );
    return () => {
      isOver = true;
      unsubscribe();
    };
  },
};

export const networkControls = {
  get isOnline() {
    // A browser's own word comes before the package's.
    return (forced?.isInternetReachable ?? globalThis.navigator?.onLine ?? told?.isConnected) !== false;
  },
  /** `isConnected` alone is a line that carries nothing, such as one that waits for a login. */
  setOnline(online: boolean, isConnected = online) {
    forced = {
      type: isConnected ? 'wifi' : 'none',
      isConnected,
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
