import {DeviceEventEmitter} from 'react-native';

import {findNativeModule} from '../nativeModules/findNativeModule';
import {createSignal, type Unsubscribe} from '../signal';

export type ExternalRouteSnapshot = {
  /** The device's video goes to another screen. */
  hasExternalVideoRoute: boolean;
  /** Why it has changed. */
  routeChangeReason?: number;
};

type ExternalRouteModule = {getRouteSnapshot?(): Promise<ExternalRouteSnapshot>};

const NO_ROUTE: ExternalRouteSnapshot = {hasExternalVideoRoute: false};

const nativeModule = findNativeModule<ExternalRouteModule>('ExternalRouteModule');
const changed = createSignal<ExternalRouteSnapshot>();
let forced: ExternalRouteSnapshot | undefined;

DeviceEventEmitter.addListener('onExternalRouteChanged', (snapshot: ExternalRouteSnapshot) => {
  if (!forced) changed.emit(snapshot);
});

/**
 * Whether a television shows what the app plays there. Only a native module of the app's own can tell, and lead a player's
 * picture to it: on Android, the video package knows no screen but the device's, and ready packages for casting send an
 * address to a receiver that plays by itself. A browser connects one film to a television at the press of that film's own
 * button, and lets go with the next film. Without the module there is no route.
 */
export const externalRoute = {
  async getSnapshot(): Promise<ExternalRouteSnapshot> {
    if (forced) return forced;
    return (await nativeModule?.getRouteSnapshot?.().catch(() => undefined)) ?? NO_ROUTE;
  },
  subscribe: (listener: (snapshot: ExternalRouteSnapshot) => void): Unsubscribe =>
    changed.subscribe(listener),
};

function force(snapshot: ExternalRouteSnapshot) {
  forced = snapshot;
  changed.emit(snapshot);
}

/** A television for tests and the console. What it plays is heard on the device. */
export const externalRouteControls = {
  connect: () => force({hasExternalVideoRoute: true}),
  /** The reasons 3 and 8 may be momentary, as none is; any other is final. */
  disconnect: (routeChangeReason?: number) => force({...NO_ROUTE, routeChangeReason}),
  reset() {
    forced = undefined;
    changed.emit(NO_ROUTE);
  },
};
