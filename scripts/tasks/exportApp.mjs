import {run} from './run.mjs';
import {builtInSettings} from './settings.mjs';

const environment = {CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'};

/** Bundles the app into the folder. `options` are the command's own, `settings` stand in place of those in `.env`. */
export const exportApp = (platform, folder, {options = [], settings} = {}) =>
  run('npx', ['expo', 'export', '--platform', platform, '--output-dir', folder, ...options], {
    environment: {...environment, ...(settings && {...builtInSettings, ...settings})},
    isQuiet: true,
  });
