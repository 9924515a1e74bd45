// Before React is there, which asks once for its way of waiting.
import '#/platform/drawing/letOthersFirst';
// It teaches the browser to load parts of the app, and those below begin with that.
import 'expo';
import '#/platform/languages/installPluralRules';
import '#/platform/random/installSecureRandom';
import '#/platform/keyValueStore/installStorage';
// A module runs when one of its exports is first used. These have to run before anybody asks for them.
import '#/core/network/wasJustOffline';
import '#/platform/bootScreen/bootScreen';
import '#/platform/widget/widgetBridge';
import './store/store';

import {registerRootComponent} from 'expo';
import {LogBox} from 'react-native';
import {configureReanimatedLogger, ReanimatedLogLevel} from 'react-native-reanimated';
import {enableFreeze} from 'react-native-screens';

import {markAllServicesStart, markAppReadyBegin} from '#/analytics/spans/marks';
import {tracing} from '#/platform/services';

import {App} from './App';
import {startServices} from './startServices';

startServices();
markAppReadyBegin();
markAllServicesStart();
configureReanimatedLogger({level: ReanimatedLogLevel.warn, strict: false});
enableFreeze(true);
LogBox.ignoreAllLogs();
registerRootComponent(tracing.wrapRoot(App));
