import {setUpTests} from 'react-native-reanimated';

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
);

// Its native half is missing here; the key-value store keeps to memory then.
jest.mock('react-native-nitro-modules', () => ({}));

setUpTests();
