import assert from 'node:assert/strict';
import {readFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import {compileFunction, createContext, Script} from 'node:vm';

import {findBundle} from './bundle.mjs';
import {createViewer} from './viewer.mjs';

const require = createRequire(import.meta.url);
const scripts = {};

function getScript(name) {
  scripts[name] ??= new Script(readFileSync(findBundle(name), 'utf8'), {filename: 'bundle.js'});
  return scripts[name];
}

/** What outlives the app's process. */
export const createPhone = ({isHosted = false} = {}) => ({
  isHosted,
  stores: {},
  errors: [],
  widget: undefined,
});

/** Runs the app's code, as Android does when it starts the process. Nothing is drawn before `open`. */
export function startApp(phone) {
  let isRunning = true;
  const later =
    start =>
    (run, delay, ...args) =>
      start(() => isRunning && run(...args), delay).unref();
  const callable = {};

  // All that the app finds besides the language itself: nothing of a browser's or of Node's.
  const context = createContext({
    HermesInternal: {hasPromise: () => true},
    TextEncoder,
    queueMicrotask,
    setTimeout: later(setTimeout),
    setInterval: later(setInterval),
    clearTimeout,
    clearInterval,
    requestAnimationFrame: run => later(setTimeout)(() => run(Date.now()), 16),
    cancelAnimationFrame: clearTimeout,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, getModule) => void (callable[name] = getModule),
  });

  const loaded = {};
  /** The phone's half runs among the app's objects: packages know plain ones by their prototype. */
  function load(name) {
    if (!name.startsWith('./')) return require(name);
    if (!loaded[name]) {
      const filename = require.resolve(`./phone/${name}`);
      const parameters = ['module', 'require', 'phone'];
      const run = compileFunction(readFileSync(filename, 'utf8'), parameters, {
        parsingContext: context,
        filename,
      });
      loaded[name] = {exports: {}};
      run(loaded[name], load, phone);
    }
    return loaded[name].exports;
  }
  load.resolve = require.resolve;
  ['./engine', './nativeModules', './expoModules', './keyValueStores', './animations'].forEach(load);
  const screen = load('./screen');

  phone.tell = (name, body) => callable.RCTDeviceEventEmitter().emit(name, body);
  getScript(phone.isHosted ? 'android-hosted' : 'android').runInContext(context);
  assert.deepEqual(phone.errors, []);

  let rootTag = 1;
  return {
    ...createViewer(screen, phone.errors),
    open: () => callable.AppRegistry().runApplication('main', {rootTag, initialProps: {}, fabric: true}),
    /** Ends the window alone, as Android does when the viewer goes back from what a link opened. */
    leave: () => context.RN$stopSurface(rootTag++),
    runTask: (name, data) => callable.AppRegistry().startHeadlessTask(1, name, data),
    close: () => void (isRunning = false),
  };
}
