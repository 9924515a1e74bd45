const anyModule = require('./anyModule');

const dimensions = {width: 800, height: 1600, scale: 2, fontScale: 1, densityDpi: 320};

const constants = {
  AppState: {initialAppState: 'active'},
  DeviceInfo: {Dimensions: {windowPhysicalPixels: dimensions, screenPhysicalPixels: dimensions}},
  PlatformConstants: {Version: 34, Release: '14', reactNativeVersion: {major: 0, minor: 86, patch: 3}},
};

const methods = {
  AndroidWidget: {
    getWidgetInfo: async widgetName => [{widgetName, widgetId: 1, width: 170, height: 190}],
    drawWidgetById: ({light}) => void (phone.widget = JSON.stringify(light)),
  },
  ExceptionsManager: {
    reportException({message, stack}) {
      const places = stack.slice(0, 10).map(({methodName, lineNumber}) => `at ${methodName}:${lineNumber}`);
      phone.errors.push([message, ...places].join('\n'));
    },
  },
  IntentAndroid: {getInitialURL: async () => phone.link ?? null},
  NativeIdleCallbacksCxx: {
    requestIdleCallback: run => void setTimeout(run, 1, {didTimeout: false, timeRemaining: () => 20}),
  },
  NativeMicrotasksCxx: {queueMicrotask},
  NativePerformanceCxx: {now: () => Date.now()},
  NativeReactNativeFeatureFlagsCxx: anyModule({}, () => false),
  RNAppsFlyer: {
    async initSdkWithPromise({devKey}) {
      if (!devKey) throw new Error('No devKey found');
    },
    getAppsFlyerUID: tell => tell(null, 'installation'),
  },
  RNCNetInfo: {
    getCurrentState: async () => ({type: 'wifi', isConnected: true, isInternetReachable: true, details: {}}),
  },
};

// Expo's have a place of their own. The others are the app's, and nobody has written them yet.
const missing = /^(Expo.*|EX.*|BuildConfigModule|ExternalRouteModule|RotationDrawGate)$/;

const modules = {};
function getModule(name) {
  if (missing.test(name)) return null;
  if (name.startsWith('NativeRNFB')) return (modules[name] ??= require('./firebase')(name));
  const own = {getConstants: () => constants[name] ?? {}, ...methods[name]};
  return (modules[name] ??= anyModule(own, async () => undefined));
}

globalThis.__turboModuleProxy = getModule;
globalThis.nativeModuleProxy = new Proxy({}, {get: (_, name) => getModule(name)});
