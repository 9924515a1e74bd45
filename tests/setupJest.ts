import {setUpTests} from 'react-native-reanimated';

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
);

setUpTests();
