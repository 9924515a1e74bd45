import {exportAndroid} from './tasks/exportAndroid.mjs';
import {run} from './tasks/run.mjs';
import {sayFailure} from './tasks/sayFailure.mjs';

async function testAndroid() {
  await exportAndroid('android');
  // Without a network nobody answers there.
  const address = 'https://functions.invalid';
  await exportAndroid('android-hosted', {
    EXPO_PUBLIC_SERVICES: 'hosted',
    SERVER_TIME_ENDPOINT: address,
    COUNTRY_DETECTION_ENDPOINT: address,
    LEGAL_DOCS_MANIFEST_URL: address,
    LINK_PROVIDER_ENDPOINT: address,
  });
  await run('node', ['--test', 'tests/android']);
}

await testAndroid().catch(sayFailure);
