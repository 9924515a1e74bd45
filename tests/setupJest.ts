import {NativeModules} from 'react-native';
import {setUpTests} from 'react-native-reanimated';

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
);

// Its native half is missing here; the key-value store keeps to memory then.
jest.mock('react-native-nitro-modules', () => ({}));

// As on a device, whoever opens a store of one name finds the same entries.
jest.mock('react-native-mmkv', () => {
  const {createMMKV} = jest.requireActual('react-native-mmkv');
  const stores = new Map();
  return {
    createMMKV(options: {id: string}) {
      if (!stores.has(options.id)) stores.set(options.id, createMMKV(options));
      return stores.get(options.id);
    },
  };
});

// Its native half can't be loaded here: the stand-in behaves as that does.
jest.mock('expo-video', () => jest.requireActual('../src/platform/video/expoVideoStandIn'));

// Unit tests count as a build for automated tests: the events client sends nothing and leaves no timers.
NativeModules.BuildConfigModule = {
  BUILD_TYPE: 'instrumentation',
  getBuildType: async () => 'instrumentation',
};

setUpTests();
