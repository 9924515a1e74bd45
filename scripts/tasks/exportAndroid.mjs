import {run} from './run.mjs';

const environment = {CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'};

/** Plain code: a made-up phone runs it, and Hermes can compile it as a build of the app does. */
export const exportAndroid = (name, settings) =>
  run(
    'npx',
    [
      'expo',
      'export',
      '--platform',
      'android',
      '--no-minify',
      '--no-bytecode',
      '--output-dir',
      `.cache/${name}`,
    ],
    {environment: {...environment, ...settings}, isQuiet: true},
  );
