import {NativeModules} from 'react-native';

// Imported before anything else by tests of what builds for automated tests leave out.
delete NativeModules.BuildConfigModule;
