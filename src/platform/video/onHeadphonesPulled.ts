import {DeviceEventEmitter, NativeModules} from 'react-native';

/** Nobody else shall hear what the viewer heard alone. */
export function onHeadphonesPulled(run: () => void) {
  let areThere = false;
  DeviceEventEmitter.addListener('RNDeviceInfo_headphoneConnectionDidChange', (isThere: boolean) => {
    if (areThere && !isThere) run();
    areThere = isThere;
  });
  // The module begins to tell once somebody has asked for it.
  void NativeModules.RNDeviceInfo;
}
