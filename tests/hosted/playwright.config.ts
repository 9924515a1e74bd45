import {defineConfig} from '@playwright/test';

import {bundledChromium} from '../../scripts/tasks/bundledChromium.mjs';
import {findFreePort} from '../../scripts/tasks/findFreePort.js';

export default (async () => {
  // Every run has a port of its own. Its worker reads this file again, and finds the port here.
  const port = (process.env.TEST_PORT ??= String(await findFreePort()));
  return defineConfig({
    testDir: '.',
    // Each run empties its folder: that of the other tests may be in use.
    outputDir: '../../.cache/hosted-results',
    timeout: 300_000,
    // Slow machines are no failure.
    expect: {timeout: 60_000},
    fullyParallel: true,
    workers: 2,
    retries: 2,
    reporter: 'list',
    use: {
      baseURL: `http://localhost:${port}/`,
      viewport: {width: 375, height: 812},
      hasTouch: true,
      actionTimeout: 60_000,
      trace: 'retain-on-failure',
      launchOptions: await bundledChromium(),
    },
    webServer: {
      command: `node scripts/hosted/emulate.mjs ${port}`,
      cwd: '../..',
      url: `http://localhost:${port}/`,
      timeout: 900_000,
      // It ends its emulators.
      gracefulShutdown: {signal: 'SIGTERM', timeout: 10_000},
    },
  });
})();
