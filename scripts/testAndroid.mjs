import {run} from './tasks/run.mjs';
import {sayFailure} from './tasks/sayFailure.mjs';

const environment = {CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'};

/** Plain code: the tests run it, and compile it for Hermes as a build of the app does. */
const exportApp = (name, settings) =>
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

async function testAndroid() {
  await exportApp('android');
  // Without a network nobody answers there.
  const address = 'https://functions.invalid';
  await exportApp('android-hosted', {
    EXPO_PUBLIC_SERVICES: 'hosted',
    SERVER_TIME_ENDPOINT: address,
    COUNTRY_DETECTION_ENDPOINT: address,
    LEGAL_DOCS_MANIFEST_URL: address,
    LINK_PROVIDER_ENDPOINT: address,
  });
  await run('node', ['--test', 'tests/android']);
}

await testAndroid().catch(sayFailure);
